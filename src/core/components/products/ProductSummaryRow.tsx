import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { fitLine } from '@/core/components/cards/fitLine'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { getProductIcon } from './productIcons'

type Props = {
  left?: ReactNode
  middleText?: string
  middleSubText?: string
  rightText?: string
  onSelect?: () => void
  /** Callers give it; it is not drawn. */
  right?: unknown
}

/** One product with its balance in a summary of all that the customer has or owes. */
export const ProductSummaryRow = ({
  left = getProductIcon(),
  middleText,
  middleSubText,
  rightText,
  onSelect,
}: Props) => (
  <Touchable onPress={() => onSelect?.()} style={styles.row}>
    {left}
    <View style={styles.texts}>
      <View style={styles.names}>
        <Text variant="subtitle2Bold">{middleText}</Text>
        {!!middleSubText && (
          <Text grey variant="paragraph4">
            {middleSubText}
          </Text>
        )}
      </View>
      {!!rightText && (
        <View style={styles.end}>
          <Text {...fitLine} variant="subtitle2" align="right" style={styles.amount}>
            {rightText}
          </Text>
        </View>
      )}
    </View>
  </Touchable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: TOUCH_TARGET, marginBottom: 15 },
  // Where the text is large, the amount moves under the names.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  names: { flex: 1, minWidth: '40%', gap: spacing.xxs },
  // The amount itself runs from left to right in Arabic too: its own start is not the row's.
  end: { maxWidth: '100%', marginStart: 'auto' },
  amount: { fontVariant: ['tabular-nums'] },
})
