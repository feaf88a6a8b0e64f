import type { TextStyle, ViewStyle } from 'react-native'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'
import { Button, type ButtonProps } from './Button'

type Props = Omit<ButtonProps, 'children' | 'disabled' | 'style'> & {
  label?: string
  isDisabled?: boolean
  width?: number
  buttonStyles?: ViewStyle
  textStyles?: TextStyle
}

/** The tall button of screens with one thing to do. */
export function PrimaryButton({
  label = '',
  isDisabled = false,
  loading = false,
  width = 312,
  buttonStyles,
  textStyles,
  ...rest
}: Props) {
  const ink = useTheme().get(isDisabled ? 'neutral.700' : 'onPrimary')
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
        <Text variant="heading5" align="center" color={ink} style={textStyles}>
          {label}
        </Text>
      )}
    </Button>
  )
}
