import { StyleSheet, View, type ViewProps } from 'react-native'
import { GUTTER } from '@/core/components/scales'

/** A box at the bottom of its parent for the page's buttons; with `fullView` it covers the parent. */
export const AbsoluteBottomContainer = ({ fullView = false, style, ...rest }: ViewProps & { fullView?: boolean }) => (
  <View {...rest} style={[styles.bottom, fullView && styles.full, style]} />
)

const styles = StyleSheet.create({
  bottom: { position: 'absolute', bottom: 0, start: GUTTER, end: GUTTER, flexGrow: 1 },
  full: { top: 0, flex: 1, alignItems: 'center', justifyContent: 'center' },
})
