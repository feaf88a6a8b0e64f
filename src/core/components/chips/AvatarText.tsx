import type { StyleProp, TextStyle, ViewProps } from 'react-native'
import { IconChip } from '@/core/components/icons/IconChip'
import { Text } from '@/core/components/typography/Text'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { getInitials } from '@/core/utils/texts'

type Props = ViewProps & { label?: string; size?: number; labelStyle?: StyleProp<TextStyle>; color?: string }

/** A name's initials in a circle. */
export function AvatarText({ label = '', size = 40, labelStyle, color, ...rest }: Props) {
  const theme = useTheme()
  return (
    <IconChip {...rest} size={size} color={theme.get('action.50')}>
      <Text
        bold
        maxFontSizeMultiplier={1.2}
        color={color ?? inkOf(theme, 'action')}
        style={[{ fontSize: 14 }, labelStyle]}
      >
        {getInitials(label)}
      </Text>
    </IconChip>
  )
}
