import { StyleSheet, View } from 'react-native'
import { SvgUri } from 'react-native-svg'
import { Icon, Text } from '@/core/components'
import { UsersIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { tintOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { getInitials } from '@/core/utils/texts'

type Props = { avatarLink?: string; groupName?: string; size?: number }

/** A group's icon, or its initials if it has none or the icon can't be loaded. */
export function GroupAvatar({ avatarLink, groupName = '', size = 48 }: Props) {
  const theme = useTheme()
  const initials = getInitials(groupName.trim())
  const uri = avatarLink && (avatarLink.startsWith('https://') ? avatarLink : pictureUrl(avatarLink))
  const ownIcon = initials ? (
    <Text variant={size > 60 ? 'heading3' : 'subtitle2Bold'} maxFontSizeMultiplier={1.2}>
      {initials}
    </Text>
  ) : (
    <Icon size={size / 2} themeVariant="accent">
      <UsersIcon />
    </Icon>
  )
  return (
    <View
      aria-hidden
      style={[styles.round, { width: size, height: size, backgroundColor: tintOf(theme.get('accent')) }]}
    >
      {uri ? <SvgUri uri={uri} width={size} height={size} fallback={ownIcon} /> : ownIcon}
    </View>
  )
}

const styles = StyleSheet.create({
  round: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.round, overflow: 'hidden' },
})
