import { StyleSheet, View } from 'react-native'
import { ColourTag } from '@/core/components/chips/ColourTag'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { CheckMark } from '@/core/components/forms/CheckMark'
import { OptionRow } from '@/core/components/forms/OptionRow'

type Props = { checked?: boolean; onSelect?: () => void; title?: string; descText?: string; noRight?: boolean }

/** An option on a white card. Once it is chosen, it shows its benefit. */
export const SelectableHighlightCard = ({ checked = false, onSelect, title, descText, noRight }: Props) => (
  <OptionRow chosen={checked} onPress={onSelect} right={!noRight && <CheckMark round checked={checked} />}>
    <View style={styles.words}>
      <Text>{title}</Text>
      {checked && !!descText && <ColourTag text={descText} />}
    </View>
  </OptionRow>
)

const styles = StyleSheet.create({ words: { gap: spacing.xs, paddingVertical: spacing.md } })
