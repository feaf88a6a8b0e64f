import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { radius, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles } from '@/core/theme/theme'

type Props<Option> = {
  label: string
  options: readonly Option[]
  textOf: (option: Option) => string
  isChosen: (option: Option) => boolean
  onChoose: (option: Option) => void
  disabled?: boolean
  /** Doesn't stretch the pills to fill the line, so that e.g. the days of a month line up in columns. */
  round?: boolean
}

/** Short options side by side, wrapped onto several lines. */
export function Pills<Option>({ label, options, textOf, isChosen, onChoose, disabled, round }: Props<Option>) {
  const styles = useStyles()
  return (
    <View role="radiogroup" aria-label={label} style={styles.pills}>
      {options.map((option, at) => (
        <Touchable
          key={at}
          role="radio"
          aria-checked={isChosen(option)}
          disabled={disabled}
          onPress={() => onChoose(option)}
          style={[styles.pill, !round && styles.grown, isChosen(option) && styles.chosen]}
        >
          <Text variant="subtitle3" grey={disabled} style={isChosen(option) && styles.chosenText}>
            {textOf(option)}
          </Text>
        </Touchable>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    pills: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
    pill: {
      minHeight: TOUCH_TARGET,
      minWidth: TOUCH_TARGET,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.sm,
      borderRadius: radius.round,
      backgroundColor: theme.get('neutral.200'),
    },
    grown: { flexGrow: 1 },
    chosen: { backgroundColor: theme.get('neutral.900') },
    chosenText: { color: theme.get('onPrimary') },
  }),
)
