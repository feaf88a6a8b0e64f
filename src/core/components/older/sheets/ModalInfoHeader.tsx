import { StyleSheet } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

type Props = {
  label?: string
  value?: string
  onPress?: () => void
  /** Ignored: the heading shows the values that it has. */
  loading?: boolean
}

/** The heading of an information sheet: a label above an amount, both of which can be pressed. */
export const ModalInfoHeader = ({ label = 'Label', value = 'Value', onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.header}>
    <Text variant="subtitle3Bold" align="center">
      {label}
    </Text>
    <Text variant="heading3" align="center">
      {value}
    </Text>
  </Touchable>
)

const styles = StyleSheet.create({
  header: { gap: spacing.xs, paddingVertical: spacing.xs, alignItems: 'center' },
})
