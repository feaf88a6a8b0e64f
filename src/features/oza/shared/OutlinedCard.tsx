/*
 * Draws a bordered surface around its children and passes the remaining props on to Touchable. The
 * colours come from the theme through the style hook, while the caller's own style is applied last
 * and wins.
 */
import { StyleSheet } from 'react-native'
import { Touchable } from '@/core/components'
import type { TouchableProps } from '@/core/components/buttons/Touchable'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'

/** A flat card with a border; with `row` its children stand side by side. */
export function OutlinedCard({ row, style, ...card }: TouchableProps & { row?: boolean }) {
  // Without onPress the card is not one accessible element, so a screen reader can reach its
  // children singly. A caller's own `accessible` still wins, because the props are spread after
  // it.
  const styles = useStyles()
  return <Touchable accessible={Boolean(card.onPress)} {...card} style={[styles.card, row && styles.row, style]} />
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.md,
      padding: spacing.md,
      borderWidth: 1,
      borderRadius: radius.lg,
      borderColor: theme.get('neutral.GrayishGray'),
      backgroundColor: theme.get('background'),
    },
    row: { flexDirection: 'row', alignItems: 'center' },
  }),
)
