import { type StyleProp, type TextStyle, View, type ViewProps } from 'react-native'
import { Text } from '@/core/components/typography/Text'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { getInitials } from '@/core/utils/texts'

type Props = ViewProps & { label?: string; size?: number; labelStyle?: StyleProp<TextStyle>; color?: string }

/** A name's initials in a circle. */
export function AvatarText({ label = '', size = 40, labelStyle, color, style, ...rest }: Props) {
  const theme = useTheme()
  const circle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.get('primary.50'),
  } as const
  return (
    <View {...rest} style={[circle, style]}>
      <Text bold maxFontSizeMultiplier={1.2} color={color ?? inkOf(theme)} style={[{ fontSize: 14 }, labelStyle]}>
        {getInitials(label)}
      </Text>
    </View>
  )
}
