import { AmountSliderInput, TextField } from '@/core/components'
import { useWholeNumber } from '@/core/components/forms/useWholeNumber'
import { useTexts } from '@/core/i18n/useTexts'
import { numberFormat } from '../formats'

/** Without bounds, any amount is valid. */
type Range = { minVal?: number; maxVal?: number }

type Props = Range & {
  label: string
  info?: string
  stepValue: number
  value: number
  setValue: (value: number) => void
  /** Formats the bounds. Defaults to dirhams. */
  format?: (value: number) => string
}

export const isWithin = (value: number, { minVal = 1, maxVal = Number.POSITIVE_INFINITY }: Range) =>
  value >= minVal && value <= maxVal

/** A whole number to type. With bounds there is also a slider, and on blur the number is moved within the bounds. */
export function CoverAmountSlider({ label, info, value, setValue, format = numberFormat, ...range }: Props) {
  const w = useTexts('codes.insuranceOnboarding')
  const { minVal, maxVal, stepValue } = range
  const [text, type] = useWholeNumber(value, setValue)
  const field = { label, tip: info, maxLength: 8, onChangeText: type }
  if (minVal === undefined || maxVal === undefined) return <TextField format="whole" value={text} {...field} />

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
