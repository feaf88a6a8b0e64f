import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    bar: {
      gap: spacing.sm,
      paddingHorizontal: GUTTER,
      paddingTop: spacing.md,
      paddingBottom: GUTTER,
      backgroundColor: theme.get('background'),
    },
  }),
)

/** The ground of the buttons at a page's foot. */
export const ButtonBar = ({ children }: { children: ReactNode }) => <View style={useStyles().bar}>{children}</View>
