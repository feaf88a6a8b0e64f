import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** A raised panel with round upper corners for a page's actions. */
export const Actions = ({ children }: { children?: ReactNode }) => <View style={styles.panel}>{children}</View>

const styles = StyleSheet.create({
  panel: {
    borderTopStartRadius: 15,
    borderTopEndRadius: 15,
    padding: 20,
    backgroundColor: '#fff',
    boxShadow: '0 0 2px rgba(0, 0, 0, 0.1)',
    minHeight: 100,
  },
})
