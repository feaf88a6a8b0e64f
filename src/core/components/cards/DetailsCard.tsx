import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** A framed card with a heading band. */
export const DetailsCard = ({ header, children }: { header?: ReactNode; children?: ReactNode }) => (
  <View style={[styles.card, !!children && styles.filled]}>
    {header && <View style={styles.header}>{header}</View>}
    {children && <View style={styles.body}>{children}</View>}
  </View>
)

const frame = '#dde0e9'
const styles = StyleSheet.create({
  filled: { minHeight: 200 },
  card: { margin: 20, borderWidth: 1, borderColor: frame, borderRadius: 2, backgroundColor: '#fff' },
  header: { minHeight: 10, paddingVertical: 10, paddingHorizontal: 20, borderBottomWidth: 1, borderBottomColor: frame },
  body: { minHeight: 50, padding: 20, justifyContent: 'center' },
})
