import { AmountSliderInput } from '@/core/components'
import { digitsOf } from '@/core/components/forms/textFormats'
import { formatNumber } from '@/core/utils/amounts'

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

/** A whole number to type or to drag. Dragging stays within the bounds; what is typed is judged by the owner. */
export function NumberSlider({ value, onChange, min, max, step = 1, labelOf, ...field }: Props) {
  const within = (number: number) => Math.min(max, Math.max(min, number))
  // The track ends on round numbers, so that its steps are round too.
  const end = Math.ceil(max / step) * step
  const start = Math.min(Math.floor(min / step) * step, end - step)
  return (
    <AmountSliderInput
      {...field}
      gap="xs"
      maxLength={9}
      textValue={value ? formatNumber(value) : ''}
      onChangeText={(text) => onChange(Number(digitsOf(text.split('.')[0] ?? '')))}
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
