import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'

/** A group of related rows. */
export function Panel({
  look = 'outlined',
  children,
}: {
  look?: 'outlined' | 'tinted' | 'green'
  children: ReactNode
}) {
  const styles = useStyles()
  return <View style={[styles.panel, styles[look]]}>{children}</View>
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    panel: { paddingHorizontal: spacing.md, borderRadius: radius.lg, overflow: 'hidden' },
    outlined: { borderWidth: 1, borderColor: theme.get('neutral.300') },
    tinted: { backgroundColor: theme.get('neutral.100') },
    green: { backgroundColor: theme.get('category.lightGreen.50') },
  }),
)
