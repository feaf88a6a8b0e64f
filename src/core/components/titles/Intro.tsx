import { StyleSheet } from 'react-native'
import { Text } from '@/core/components/typography/Text'

/** The large first line of a page. */
export const Intro = ({ text = '' }: { text?: string }) => (
  <Text role="heading" align="left" bold={false} style={styles.intro} variant="heading5" lineHeight={36}>
    {text}
  </Text>
)

const styles = StyleSheet.create({ intro: { fontSize: 22, marginTop: 10, marginBottom: 5 } })
