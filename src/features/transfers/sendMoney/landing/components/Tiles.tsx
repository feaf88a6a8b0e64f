import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, OutlinedCard, Text } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { spacing } from '@/core/components/spacing/Spacer'
import { useLargeText } from '@/core/components/typography/useLargeText'

type Tile = { icon: ReactElement<DrawingProps>; title: string; onPress: () => void }

/** Entries to other pages, side by side, or below each other with large text. */
export function Tiles({ items }: { items: Tile[] }) {
  const isLarge = useLargeText()
  return (
    <View style={[styles.tiles, !isLarge && styles.inRow]}>
      {items.map(({ icon, title, onPress }) => (
        <OutlinedCard key={title} row={isLarge} onPress={onPress} style={[styles.tile, !isLarge && styles.share]}>
          <Icon>{icon}</Icon>
          <Text wrap variant="subtitle3">
            {title}
          </Text>
        </OutlinedCard>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  tiles: { gap: 12, marginTop: spacing.sm },
  inRow: { flexDirection: 'row' },
  tile: { gap: 12, padding: 12 },
  // The icon is above the title, as a narrow phone has no space for both in one line.
  share: { flex: 1, gap: spacing.sm, alignItems: 'flex-start' },
})
