import { FieldBox, TextField } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import type { CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { digitsOf } from '@/core/components/forms/textFormats'
import { PickField } from '@/core/lists/PickList'
import { useRead } from '@/core/state/useRead'
import { useCardTexts } from './hooks'
import { cardBankList, OWN_BANK_CODE, type UaeBank } from './otherCards'
import './texts'

type BankProps = FieldBoxProps & { value: UaeBank | undefined; onChange: (bank: UaeBank) => void }

/** The bank that has issued somebody's card; never our own. */
export function OtherBankField(field: BankProps) {
  const text = useCardTexts('creditCards.choice')
  const banks = useRead(cardBankList)
  return (
    <PickField
      label={text('issuer')}
      state={banks}
      items={banks.response?.filter(({ uaeftsCode }) => uaeftsCode !== OWN_BANK_CODE)}
      titleOf={(bank) => bank.name}
      {...field}
    />
  )
}

type MonthProps = CustomTextInputProps & { value: string; onChangeText: (digits: string) => void; yearDigits?: 2 | 4 }

export const hasMonth = (digits: string) => /^(0[1-9]|1[0-2])/.test(digits)

/** A month and its year. The value is their digits, without the slash that shows between them. */
export function MonthField({ value, onChangeText, yearDigits = 2, ...field }: MonthProps) {
  return (
    <TextField
      keyboardType="number-pad"
      returnKeyType="done"
      placeholder={yearDigits === 2 ? 'MM/YY' : 'MM/YYYY'}
      maxLength={yearDigits + 3}
      testID="expiryDateInput"
      {...field}
      value={value.replace(/^(\d\d)(?=\d)/, '$1/')}
      onChangeText={(typed) => onChangeText(digitsOf(typed).slice(0, yearDigits + 2))}
    />
  )
}

type SelectProps = FieldBoxProps & { title: string; descText?: string; onSelect: () => void }

/** A field whose value is chosen on a page of its own. */
export const CardSelectFieldItem = ({ title, descText, onSelect, ...box }: SelectProps) => (
  <FieldBox {...box}>
    <ChoiceField label={title} value={descText} state={box.error ? 'error' : undefined} onPress={onSelect} />
  </FieldBox>
)
