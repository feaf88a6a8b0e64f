import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CheckMark } from '@/core/components/forms/CheckMark'
import { OptionRow } from '@/core/components/forms/OptionRow'
import { Radio } from '@/core/components/forms/Radio'
import { Text } from '@/core/components/typography/Text'

type Option = { value?: unknown; text?: string; icon?: ReactNode }

type Props<Item extends Option> = {
  listOfData?: Item[]
  /** The value of the chosen option, or null if there is none. */
  selected?: unknown
  onSelect?: (option: Item) => void
  /** Shows a radio mark at the end instead of the icon. */
  useRadio?: boolean
  /** Uses the kit's `Radio` for that mark. */
  useNaturalRadioIcon?: boolean
  disabled?: boolean
  spaceHorizontal?: number
  style?: StyleProp<ViewStyle>
  testID?: string
}

const justYes: Option[] = [{ value: 0, text: 'Yes' }]

/** A few options side by side. */
export function RadioChipList<Item extends Option>({
  listOfData = justYes as Item[],
  selected = null,
  onSelect,
  useRadio = false,
  useNaturalRadioIcon = false,
  disabled = false,
  spaceHorizontal = 20,
  style,
  testID,
}: Props<Item>) {
  return (
    <View role="radiogroup" style={[styles.row, { gap: spaceHorizontal }, disabled && styles.disabled]}>
      {listOfData.map((option) => {
        const chosen = selected !== null && selected === option.value
        const mark = useNaturalRadioIcon ? (
          <Radio selected={chosen} themeVariant="neutral" />
        ) : (
          <CheckMark round checked={chosen} />
        )
        return (
          <OptionRow
            key={String(option.value)}
            testID={testID}
            chosen={chosen}
            disabled={disabled}
            onPress={() => onSelect?.(option)}
            left={useRadio ? undefined : option.icon}
            right={useRadio && mark}
            style={[styles.chip, style]}
          >
            <Text variant="caption1">{option.text}</Text>
          </OptionRow>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  disabled: { opacity: 0.6 },
  chip: { flex: 1, minHeight: 56, paddingHorizontal: 12 },
})
