import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'

type Props = ViewProps & {
  /** Places the children side by side. */
  row?: boolean
  /** The first lines, with `control` beside them. */
  head?: ReactNode
  control?: ReactNode
  onPress?: () => void
}

/** A flat frame around related content. */
export function OutlinedCard({ row, head, control, onPress, style, children, ...rest }: Props) {
  const styles = useStyles()
  const card = { ...rest, style: [styles.card, row && styles.row, style] }
  const content = (
    <>
      {head && (
        <View style={styles.row}>
          <View style={styles.head}>{head}</View>
          {control}
        </View>
      )}
      {children}
    </>
  )
  return onPress ? (
    <Touchable {...card} onPress={onPress}>
      {content}
    </Touchable>
  ) : (
    <View {...card}>{content}</View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.md,
      padding: spacing.md,
      borderWidth: 1,
      borderRadius: radius.lg,
      borderColor: theme.get('neutral.300'),
      backgroundColor: theme.get('background'),
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    head: { flex: 1, gap: spacing.xxs, alignItems: 'flex-start' },
  }),
)
