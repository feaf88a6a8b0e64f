import { View } from 'react-native'
import { SvgUri } from 'react-native-svg'
import { AvatarText, ListRow } from '@/core/components'
import { savedAvatarOf } from '../../shared/constants'
import type { Child } from '../routes'

/** The child's chosen avatar, or the initial. */
export function TeenAvatar({ child: { title, avatarLink }, size = 40 }: { child: Child; size?: number }) {
  const uri = savedAvatarOf(avatarLink)
  const initial = <AvatarText label={title} size={size} labelStyle={{ fontSize: size * 0.4, lineHeight: size * 0.6 }} />
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      {uri ? <SvgUri uri={uri} width={size} height={size} fallback={initial} /> : initial}
    </View>
  )
}

/** The child as the payee. */
export const TeenAvatarRow = ({ child }: { child: Child }) => (
  <ListRow left={<TeenAvatar child={child} />} title={child.title} text={child.accountNo} />
)
