import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components'
import { Radio } from '@/core/components/forms/Radio'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'

type Props = { picture: ReactNode; isChosen: boolean; onPress: () => void; beside?: ReactNode; children: ReactNode }

/** One of several prizes. A control passed as `beside` can be pressed separately. */
export const ChoiceRow = ({ picture, isChosen, onPress, beside, children }: Props) => (
  <View style={[styles.frame, isChosen && styles.chosen]}>
    <Touchable role="radio" aria-checked={isChosen} onPress={onPress} style={styles.row}>
      {picture}
      <View style={[styles.words, !!beside && styles.beforeControl]}>{children}</View>
      <Radio themeVariant="neutral" selected={isChosen} />
    </Touchable>
    {beside && <View style={styles.beside}>{beside}</View>}
  </View>
)

const styles = StyleSheet.create({
  frame: { padding: 1, borderWidth: 1, borderColor: '#aaa', borderRadius: radius.lg },
  chosen: { padding: 0, borderWidth: 2, borderColor: '#000' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, padding: spacing.sm, paddingEnd: spacing.md },
  words: { flex: 1, gap: spacing.xxs },
  beforeControl: { marginEnd: spacing.lg },
  beside: { position: 'absolute', top: 0, bottom: 0, end: 54, justifyContent: 'center', pointerEvents: 'box-none' },
})
