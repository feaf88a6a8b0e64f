import type { ComponentProps } from 'react'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'

export type PickerFieldProps = ComponentProps<typeof ChoiceField> & {
  /** Shows the label in the field, above the value. */
  showLabel?: boolean
  arrowRight?: boolean
}

/** A form field that opens a page with a list to choose from. */
export const PickerField = ({ label, showLabel, arrowRight, ...field }: PickerFieldProps) => (
  <ChoiceField
    {...field}
    label={showLabel && field.value ? label : ''}
    right={
      arrowRight && (
        <Icon themeVariant="neutral.BlueishGray">
          <ChevronForwardIcon />
        </Icon>
      )
    }
  />
)
