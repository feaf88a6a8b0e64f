import type { ReactNode } from 'react'
import { ChoiceField, chevronForward } from '@/core/components/forms/ChoiceField'

type Props = {
  title?: string
  /** The chosen value, or an empty text. */
  descText?: string
  valueEntered?: boolean
  error?: boolean
  descGrey?: boolean
  left?: ReactNode
  rightImage?: ReactNode
  onSelect?: () => void
  disabled?: boolean
  /** Ignored: the title is always grey. */
  titleGrey?: boolean
  descHeighted?: boolean
  alignRight?: string
  testID?: string
}

/** A field that opens the page where its value is chosen. */
export const LabelledValueRow = ({
  title,
  descText,
  valueEntered = false,
  error = false,
  descGrey,
  left,
  rightImage = chevronForward,
  onSelect,
  disabled,
  testID,
}: Props) => (
  <ChoiceField
    label={title}
    value={descText}
    state={error ? 'error' : valueEntered ? 'entered' : undefined}
    greyValue={descGrey}
    left={left}
    right={rightImage}
    disabled={disabled}
    onPress={onSelect}
    testID={testID}
  />
)
