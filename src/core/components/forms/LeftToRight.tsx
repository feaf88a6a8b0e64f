import { Platform, StyleSheet, View, type ViewProps } from 'react-native'

/** Browsers take the direction as an attribute, phones as a style. */
const isWeb = Platform.OS === 'web'
const attribute: object = isWeb ? { dir: 'ltr' } : {}

/** A row that runs from left to right in Arabic too, as digits do. */
export const LeftToRight = ({ style, ...rest }: ViewProps) => (
  <View {...attribute} {...rest} style={[styles.row, style]} />
)

const styles = StyleSheet.create({ row: { flexDirection: 'row', ...(!isWeb && { direction: 'ltr' }) } })
