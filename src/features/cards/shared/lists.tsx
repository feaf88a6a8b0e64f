import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE, RadioField, Text } from '@/core/components'
import { CheckIcon } from '@/core/components/icons/drawings'

export const Bullets = ({ lines }: { lines: readonly string[] }) => (
  <View style={styles.list}>
    {lines.map((line) => (
      <View key={line} style={styles.line}>
        <Icon size={ICON_SIZE.S} themeVariant="primary">
          <CheckIcon />
        </Icon>
        <Text heighted style={styles.words}>
          {line}
        </Text>
      </View>
    ))}
  </View>
)

type Props<Id> = {
  options: readonly { id: Id; label: string }[]
  value: Id | undefined
  onChange: (id: Id | undefined) => void
}

/** Pressing the selected option clears the selection. */
export function OptionBoxes<Id>({ options, value, onChange }: Props<Id>) {
  return (
    <RadioField<Id>
      options={options.map(({ id, label }) => ({ value: id, label }))}
      value={value}
      onChange={(id) => onChange(id === value ? undefined : id)}
    />
  )
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
})
