import { StyleSheet, View } from 'react-native'
import { FieldBox, type Option, TitledText } from '@/core/components'
import { CheckMark } from '@/core/components/forms/CheckMark'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { OptionRow } from '@/core/components/forms/OptionRow'
import { spacing } from '@/core/components/spacing/Spacer'

type Props<Value> = FieldBoxProps & {
  options: readonly Option<Value>[]
  /** In the order ticked. With `noneLabel`, an empty list means "none", and `undefined` means not answered yet. */
  value: readonly Value[] | undefined
  onChange: (value: Value[] | undefined) => void
  noneLabel?: string
}

type RowProps = { label: string; text?: string; checked: boolean; onPress: () => void; testID: string }

const Row = ({ label, text, checked, ...row }: RowProps) => (
  <OptionRow role="checkbox" chosen={checked} right={<CheckMark checked={checked} />} {...row} style={styles.row}>
    <TitledText title={label} text={text} />
  </OptionRow>
)

/** A list of options with any number of ticks. */
export function Checklist<Value extends string>({ options, value, onChange, noneLabel, ...box }: Props<Value>) {
  const ticked = value ?? []
  const isNone = value?.length === 0
  const toggle = (one: Value) => {
    const next = ticked.includes(one) ? ticked.filter((other) => other !== one) : [...ticked, one]
    onChange(next.length ? next : undefined)
  }
  return (
    <View style={styles.list}>
      {options.map(({ value: one, label, text }, at) => (
        <Row
          key={one}
          testID={`checkBox${at}`}
          label={label}
          text={text}
          checked={ticked.includes(one)}
          onPress={() => toggle(one)}
        />
      ))}
      <FieldBox {...box}>
        {!!noneLabel && (
          <Row
            testID={`checkBox${options.length}`}
            label={noneLabel}
            checked={isNone}
            onPress={() => onChange(isNone ? undefined : [])}
          />
        )}
      </FieldBox>
    </View>
  )
}

const styles = StyleSheet.create({ list: { gap: spacing.sm }, row: { minHeight: 56, paddingVertical: 12 } })
