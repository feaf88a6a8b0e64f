import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text, Touchable } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useLargeText } from '@/core/components/typography/useLargeText'

export const SHORTCUT_SIZE = 56

type Shortcut = { label: string; mark: ReactNode; onPress: () => void }

/** Round icons with labels, four in a row, or two with large text. */
export function Shortcuts({ items }: { items: (Shortcut | false | undefined)[] }) {
  const width = useLargeText() ? '50%' : '25%'
  return (
    <View style={styles.grid}>
      {items.map(
        (item, at) =>
          item && (
            <Touchable key={at} aria-label={item.label} onPress={item.onPress} style={[styles.item, { width }]}>
              {item.mark}
              <Text align="center" variant="paragraph5" numberOfLines={2}>
                {item.label}
              </Text>
            </Touchable>
          ),
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Uses some of the page's side padding, so that the labels fit on a narrow phone.
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.md, marginHorizontal: -spacing.sm },
  item: { alignItems: 'center', gap: spacing.sm },
})
