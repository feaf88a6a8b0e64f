import { AmountSliderInput } from '@/core/components'
import { formatNumber } from '@/core/utils/amounts'
import { numberFormat } from '../formats'
import { useWords } from '../useWords'
import '../texts'

type Props = {
  label: string
  info?: string
  minVal: number
  maxVal: number
  stepValue: number
  value: number
  setValue: (value: number) => void
  /** How the bounds are written; as dirhams when left out. */
  format?: (value: number) => string
}

export const isWithin = (value: number, { minVal, maxVal }: { minVal: number; maxVal: number }) =>
  value >= minVal && value <= maxVal

/** A whole number to type or to drag. One that is out of bounds is pulled back when the field is left. */
export function CoverAmountSlider({ label, info, value, setValue, format = numberFormat, ...range }: Props) {
  const w = useWords()
  const { minVal, maxVal, stepValue } = range
  const bounded = Math.min(maxVal, Math.max(minVal, value))
  const type = (text: string) =>
    setValue(Number(text.replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x660)).replace(/\D/g, '')))
  return (
    <AmountSliderInput
      label={label}
      tip={info}
      error={!isWithin(value, range) && w('outOfRange', { min: format(minVal), max: format(maxVal) })}
      textValue={value ? formatNumber(value) : ''}
      maxLength={10}
      onChangeText={type}
      onBlur={() => setValue(bounded)}
      sliderValue={bounded}
      minValue={minVal}
      maxValue={maxVal}
      stepValue={stepValue}
      onValueChange={setValue}
      displayLables
      minValueLabel={format(minVal)}
      maxValueLabel={format(maxVal)}
    />
  )
}
