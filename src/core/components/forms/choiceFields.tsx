import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { Sheet } from '@/core/components/sheets/Sheet'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { TitledText } from '@/core/components/typography/TitledText'
import { Checkbox } from './Checkbox'
import { ChoiceField } from './ChoiceField'
import { FieldBox, type FieldBoxProps } from './FieldBox'
import { OptionRow } from './OptionRow'
import { Radio } from './Radio'

/** `value` is the code that is sent, `label` the text that the customer reads. */
export type Option<Value> = {
  value: Value
  label: string
  text?: string
  icon?: ReactNode
  disabled?: boolean
  /** Whether it opens further options. It then has an arrow instead of a mark. */
  opens?: boolean
  testID?: string
}

type Props<Value> = FieldBoxProps & {
  label?: string
  options: readonly Option<Value>[]
  value?: Value | null
  onChange: (value: Value) => void
  disabled?: boolean
  /** Places short options side by side. */
  inRow?: boolean
}

const Words = ({ label, text }: Option<unknown>) => (
  <View style={styles.words}>
    <TitledText title={label} text={text} />
  </View>
)

/** For two to four options, which are all visible. */
export function RadioField<Value>({ label, options, value, onChange, disabled, inRow, ...box }: Props<Value>) {
  return (
    <FieldBox {...box}>
      {!!label && (
        <Text variant="subtitle3" style={styles.question}>
          {label}
        </Text>
      )}
      <View role="radiogroup" aria-label={label} style={[styles.group, inRow && styles.inRow]}>
        {options.map((option) => (
          <OptionRow
            key={String(option.value)}
            chosen={option.value === value}
            disabled={disabled || option.disabled}
            testID={option.testID}
            left={option.icon}
            right={
              option.opens ? (
                <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
                  <ChevronForwardIcon />
                </Icon>
              ) : (
                <Radio themeVariant="neutral" selected={option.value === value} />
              )
            }
            onPress={() => onChange(option.value)}
            style={[styles.option, inRow && styles.share]}
          >
            <Words {...option} />
          </OptionRow>
        ))}
      </View>
    </FieldBox>
  )
}

type YesNoProps = FieldBoxProps & { label?: string; value?: boolean | '' | null; onChange: (isYes: boolean) => void }

export function YesNoField({ value, ...field }: YesNoProps) {
  const { t } = useTranslation()
  const options = [
    { value: true, label: t('common.yes') },
    { value: false, label: t('common.no') },
  ]
  return <RadioField inRow options={options} value={value === '' ? null : value} {...field} />
}

/** A field that opens its options in a sheet. */
export function SelectField<Value>({ label, options, value, onChange, disabled, ...box }: Props<Value>) {
  const [isOpen, setIsOpen] = useState(false)
  const choose = (option: Option<Value>) => {
    setIsOpen(false)
    onChange(option.value)
  }
  return (
    <FieldBox {...box}>
      <ChoiceField
        label={label}
        value={options.find((option) => option.value === value)?.label}
        state={box.error ? 'error' : undefined}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
      />
      <Sheet visible={isOpen} onDismiss={() => setIsOpen(false)} title={label}>
        <View role="radiogroup" aria-label={label}>
          {options.map((option) => (
            <Touchable
              key={String(option.value)}
              role="radio"
              aria-checked={option.value === value}
              onPress={() => choose(option)}
              style={[styles.option, styles.row]}
            >
              {option.icon}
              <Words {...option} />
              <Radio themeVariant="neutral" selected={option.value === value} />
            </Touchable>
          ))}
        </View>
      </Sheet>
    </FieldBox>
  )
}

type CheckProps = FieldBoxProps & { label: ReactNode; value: boolean; onChange: (value: boolean) => void }

export const CheckField = ({ label, value, onChange, ...box }: CheckProps) => (
  <FieldBox {...box}>
    <Checkbox text={label} checked={value} spacerSize="md" onChange={() => onChange(!value)} />
  </FieldBox>
)

const styles = StyleSheet.create({
  question: { marginBottom: spacing.sm },
  group: { gap: spacing.sm },
  inRow: { flexDirection: 'row' },
  share: { flex: 1 },
  option: { minHeight: 56 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // Phones stretch it to the height of its row.
  words: { flexGrow: 1, flexShrink: 1, justifyContent: 'center', gap: spacing.xxs, paddingVertical: 12 },
})
