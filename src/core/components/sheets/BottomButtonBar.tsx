import { Button } from '@/core/components/buttons/Button'
import { ButtonBar } from './ButtonBar'

type Props = {
  buttonLabel?: string
  onClick?: () => void
  isDisabled?: boolean
  primaryButtonLink?: boolean
  isPrimaryButtonTrasparent?: boolean
  /** A second button above the main one. */
  showSecondaryTopButton?: boolean
  secondaryTopButtonLabel?: string
  secondaryTopButtonOnClick?: () => void
  secondaryButtonTransparent?: boolean
  secondaryButtonIsDisabled?: boolean
}

/** The foot of a form: its main button and, above it, a second one. */
export const BottomButtonBar = ({
  buttonLabel,
  onClick,
  isDisabled,
  primaryButtonLink,
  isPrimaryButtonTrasparent,
  showSecondaryTopButton = false,
  secondaryTopButtonLabel = '',
  secondaryTopButtonOnClick,
  secondaryButtonTransparent = true,
  secondaryButtonIsDisabled,
}: Props) => (
  <ButtonBar>
    {showSecondaryTopButton && (
      <Button
        primary
        transparent={secondaryButtonTransparent}
        disabled={secondaryButtonIsDisabled}
        onPress={secondaryTopButtonOnClick}
      >
        {secondaryTopButtonLabel}
      </Button>
    )}
    <Button
      primary
      link={primaryButtonLink}
      transparent={isPrimaryButtonTrasparent}
      disabled={isDisabled}
      onPress={onClick}
    >
      {buttonLabel}
    </Button>
  </ButtonBar>
)
