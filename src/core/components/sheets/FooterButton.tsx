import { Button } from '@/core/components/buttons/Button'
import { ButtonBar } from './ButtonBar'

type Props = {
  hide?: boolean
  primary?: boolean
  label?: string
  onPress?: () => void
  disabled?: boolean
  analyticsIdPrimary?: string
  secondary?: boolean
  labelSecondary?: string
  onPressSecondary?: () => void
}

/** The foot of a page with the buttons that it asks for, the second one on top. */
export const FooterButton = ({ hide = false, primary = false, secondary = false, ...button }: Props) =>
  hide ? null : (
    <ButtonBar>
      {secondary && (
        <Button transparent onPress={button.onPressSecondary}>
          {button.labelSecondary}
        </Button>
      )}
      {primary && (
        <Button primary disabled={button.disabled} analyticsId={button.analyticsIdPrimary} onPress={button.onPress}>
          {button.label}
        </Button>
      )}
    </ButtonBar>
  )
