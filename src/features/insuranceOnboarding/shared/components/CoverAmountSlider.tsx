import { AmountSliderInput, TextField } from '@/core/components'
import { formatNumber } from '@/core/utils/amounts'
import { numberFormat } from '../formats'
import '../texts'
import { useWords } from '../useWords'

/** Without bounds, any amount will do. */
type Range = { minVal?: number; maxVal?: number }

type Props = Range & {
  label: string
  info?: string
  stepValue: number
  value: number
  setValue: (value: number) => void
  /** How the bounds are written; as dirhams when left out. */
  format?: (value: number) => string
}

export const isWithin = (value: number, { minVal = 1, maxVal = Number.POSITIVE_INFINITY }: Range) =>
  value >= minVal && value <= maxVal

/** A whole number to type, and within bounds to drag. One that is out of bounds is pulled back when the field is left. */
export function CoverAmountSlider({ label, info, value, setValue, format = numberFormat, ...range }: Props) {
  const w = useWords()
  const { minVal, maxVal, stepValue } = range
  const type = (text: string) =>
    setValue(Number(text.replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x660)).replace(/\D/g, '')))
  const field = { label, tip: info, maxLength: 10, onChangeText: type }
  const text = value ? formatNumber(value) : ''
  if (minVal === undefined || maxVal === undefined)
    return <TextField keyboardType="number-pad" value={text} {...field} />

  const bounded = Math.min(maxVal, Math.max(minVal, value))
  return (
    <AmountSliderInput
      {...field}
      error={!isWithin(value, range) && w('outOfRange', { min: format(minVal), max: format(maxVal) })}
      textValue={text}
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
