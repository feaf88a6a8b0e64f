import { StyleSheet, View } from 'react-native'
import { Button, Spacer } from '@/core/components'

type Props = { text: string; disabled?: boolean; loading?: boolean; onPress: () => void }

/** The one button of a step, at the bottom of the screen or after the rest where that is longer. */
export const StepButton = ({ text, ...button }: Props) => (
  <View style={styles.bottom}>
    <Spacer size="lg" />
    <Button {...button}>{text}</Button>
  </View>
)

const styles = StyleSheet.create({ bottom: { flexGrow: 1, justifyContent: 'flex-end' } })
