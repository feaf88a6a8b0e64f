import { View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { AppBody } from '@/core/components/containers/AppBody'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'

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
export function FooterButton({ hide = false, primary = false, secondary = false, ...button }: Props) {
  const theme = useTheme()
  if (hide) return null
  return (
    <View style={{ backgroundColor: theme.get('background'), paddingTop: spacing.md }}>
      <AppBody style={{ gap: spacing.sm }}>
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
      </AppBody>
    </View>
  )
}
