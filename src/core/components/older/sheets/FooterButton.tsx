/*
 * Translates flat properties into the two button records that `Footer` takes. A button appears
 * only if its flag is set; a label alone isn't enough. `disabled` and the analytics id apply to
 * the primary button only.
 */
import { Footer } from '@/core/components/buttons/Footer'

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

/** A page's footer with up to two buttons, the second one on top. */
export function FooterButton({ hide = false, primary = false, secondary = false, ...button }: Props) {
  if (hide) return null
  const { label = '', labelSecondary = '', onPress, onPressSecondary, disabled, analyticsIdPrimary } = button
  return (
    <Footer
      action={primary && { label, onPress, disabled, analyticsId: analyticsIdPrimary }}
      secondary={secondary && { label: labelSecondary, onPress: onPressSecondary }}
    />
  )
}
