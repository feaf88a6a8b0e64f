import { AmountSliderInput } from '@/core/components'
import { useWholeNumber } from '@/core/components/forms/useWholeNumber'

type Props = {
  label: string
  value: number
  onChange: (value: number) => void
  min: number
  max: number
  step?: number
  prefix?: string
  labelOf: (value: number) => string
  error: string | false
}

/** A whole number to type or drag. Dragging stays within the bounds, but the caller validates typed numbers. */
export function NumberSlider({ value, onChange, min, max, step = 1, labelOf, ...field }: Props) {
  const [text, type] = useWholeNumber(value, onChange)
  const within = (number: number) => Math.min(max, Math.max(min, number))
  // The ends are rounded, so that the steps are round numbers.
  const end = Math.ceil(max / step) * step
  const start = Math.min(Math.floor(min / step) * step, end - step)
  return (
    <AmountSliderInput
      {...field}
      gap="xs"
      maxLength={7}
      textValue={text}
      onChangeText={type}
      sliderValue={within(value)}
      minValue={start}
      maxValue={end}
      stepValue={step}
      onValueChange={(dragged) => onChange(within(dragged))}
      displayLables
      minValueLabel={labelOf(min)}
      maxValueLabel={labelOf(max)}
    />
  )
}
