import { FieldBox, TextField } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import type { CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { digitsOf } from '@/core/components/forms/textFormats'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { PickField } from '@/core/lists/PickList'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { nameOfEntry } from '@/features/beneficiaries/bankSearch/bankData'
import { type BankDataEntry, getBankData } from '@/features/beneficiaries/bankSearch/state'
import type { BankRecord } from '@/features/beneficiaries/shared/vocabulary'
import { OWN_BANK_CODE } from './otherCards'
import './texts'

const countryCode = 'AE'

type BankProps = FieldBoxProps & { value: BankDataEntry | undefined; onChange: (bank: BankDataEntry) => void }

/** The bank that issued another person's card. */
export function OtherBankField(field: BankProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.choice')
  const banks = useRead(getBankData, { field: 'bankNames', query: { countryCode } })
  // The directory contains only names, including ours.
  const others = banks.response?.filter((bank) => !/^velmora\b/i.test(nameOfEntry(bank)))
  return <PickField label={text('issuer')} state={banks} items={others} titleOf={nameOfEntry} {...field} />
}

/** Looks up the code of the chosen bank. If the directory has none, only the name is sent. */
export function useOtherBank(refuse: (problem: string) => void) {
  const text = useSegmentTexts('productCreditCard.creditCards.choice')
  const { send, waiting } = useLazyRead(getBankData)
  const find = async (chosen: BankDataEntry): Promise<BankRecord | undefined> => {
    const bankName = typeof chosen === 'string' ? chosen : chosen.bankName
    const found = await send({ field: 'bankBranches', query: { countryCode, bankName } })
    if (!found.ok) return undefined
    const branches = found.response.filter((branch) => typeof branch === 'object')
    if (branches.some(({ bankCode }) => bankCode === OWN_BANK_CODE)) return void refuse(text('ownBank'))
    return { bankName, swiftCode: branches.find(({ swiftCode }) => swiftCode)?.swiftCode }
  }
  return { find, waiting }
}

type MonthProps = CustomTextInputProps & { value: string; onChangeText: (digits: string) => void; yearDigits?: 2 | 4 }

export const hasMonth = (digits: string) => /^(0[1-9]|1[0-2])/.test(digits)

/** A month and a year. The value consists of digits only, without the slash shown between them. */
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

/** A field whose value is chosen on a separate page. */
export const CardSelectFieldItem = ({ title, descText, onSelect, ...box }: SelectProps) => (
  <FieldBox {...box}>
    <ChoiceField label={title} value={descText} state={box.error ? 'error' : undefined} onPress={onSelect} />
  </FieldBox>
)
