import { Platform, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'
import { Button, type ButtonProps } from './Button'
import { buttonLook } from './buttonLook'

type Props = Omit<ButtonProps, 'children' | 'disabled' | 'style'> & {
  label?: string
  isDisabled?: boolean
  width?: number
  buttonStyles?: ViewStyle
  textStyles?: TextStyle
}

/** A tall button, for screens with a single action. */
export function PrimaryButton({
  label = '',
  isDisabled = false,
  loading = false,
  width = 312,
  buttonStyles,
  textStyles,
  ...rest
}: Props) {
  const theme = useTheme()
  const ink = isDisabled ? theme.get('neutral.700') : buttonLook({}, theme, Platform.OS).labelStyle.color
  return (
    <Button
      testID={label}
      aria-label={label}
      {...rest}
      disabled={isDisabled}
      loading={loading}
      style={{ width, maxWidth: '100%', minHeight: 64, ...buttonStyles }}
    >
      {loading ? null : (
        <Text variant="heading5" align="center" color={String(ink)} style={textStyles}>
          {label}
        </Text>
      )}
    </Button>
  )
}
