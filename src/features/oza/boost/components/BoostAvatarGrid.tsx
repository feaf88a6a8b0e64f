import { StyleSheet, View } from 'react-native'
import { Text, Touchable } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { STAMP } from '@/core/utils/pictureUrl'
import type { ChosenIcon, GroupIcon } from '../types'
import { GroupAvatar } from './GroupAvatar'

type Props = { data: GroupIcon[]; selectedData?: ChosenIcon; onSelect: (icon: ChosenIcon) => void }

export function BoostAvatarGrid({ data, selectedData, onSelect }: Props) {
  const theme = useTheme()
  return (
    <View style={styles.grid}>
      {data.map(({ image, name }, index) => {
        if (!image) return <View key={index} style={styles.cell} />
        const isChosen = image === selectedData?.image
        return (
          <Touchable
            key={image}
            aria-selected={isChosen}
            onPress={() => onSelect({ image, index })}
            style={styles.cell}
          >
            <View style={[styles.frame, { borderColor: theme.get(isChosen ? 'primary' : 'background') }]}>
              <GroupAvatar avatarLink={image + STAMP} size={68} />
            </View>
            <Text variant={isChosen ? 'caption2' : 'paragraph5'} align="center">
              {name}
            </Text>
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.md },
  cell: { width: '33.3%', alignItems: 'center', gap: spacing.xs },
  frame: { padding: spacing.xxs, borderWidth: 3, borderRadius: radius.round },
})
