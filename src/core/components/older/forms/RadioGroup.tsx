import { StyleSheet } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles } from '@/core/theme/theme'
import { View } from 'react-native'
import { OptionList } from './OptionList'
import { Radio } from '@/core/components/forms/Radio'

type Option = { actionLabel?: string; additionalInfo?: string }

type Props<Item> = {
  options?: Item[]
  onSelect?: (option: Item) => void
  themeVariant?: string
  /** Ignored: all marks have the same size. */
  size?: string
}

/** Radio options with the mark before the text. */
export function RadioGroup<Item extends Option>({ options, onSelect, themeVariant = 'neutral' }: Props<Item>) {
  const styles = useStyles()
  return (
    <OptionList
      options={options}
      onSelect={onSelect}
      textOf={({ actionLabel }) => actionLabel}
      renderOption={({ actionLabel, additionalInfo }, chosen, choose) => (
        <Touchable role="radio" aria-checked={chosen} onPress={choose} style={styles.row}>
          <Radio selected={chosen} themeVariant={themeVariant} />
          <View style={styles.texts}>
            <Text variant="subtitle3">{actionLabel}</Text>
            {!!additionalInfo && (
              <Text variant="caption2" grey>
                {additionalInfo}
              </Text>
            )}
          </View>
        </Touchable>
      )}
    />
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      paddingVertical: spacing.sm,
      paddingEnd: 20,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: theme.get('neutral.GrayishGray'),
    },
    texts: { flex: 1 },
  }),
)
