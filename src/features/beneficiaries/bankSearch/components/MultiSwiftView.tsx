import { useTranslation } from 'react-i18next'
import { RadioField } from '@/core/components'
import { getRoutingCodeName } from '../../shared/beneficiaryFieldRules'
import type { BankRecord } from '../../shared/vocabulary'
import { placeOf } from '../bankData'

type Props = {
  banks: readonly BankRecord[]
  /** One of `banks`. */
  value?: BankRecord | null
  onChange: (bank: BankRecord) => void
  routingCodeType?: string
  label?: string
  error?: string
}

/** The choice of one of the branches found. */
export function MultiSwiftView({ banks, value, onChange, routingCodeType, ...field }: Props) {
  const { t } = useTranslation()
  const linesOf = ({ branchName, bankCity, swiftCode, routingCode }: BankRecord) => [
    placeOf(branchName, bankCity),
    swiftCode && `${t('beneficiary.global.swiftCode')}: ${swiftCode}`,
    routingCode && `${getRoutingCodeName(routingCodeType, t)}: ${routingCode}`,
  ]
  return (
    <RadioField
      {...field}
      options={banks.map((bank, at) => ({
        value: at,
        label: bank.bankName,
        text: linesOf(bank).filter(Boolean).join('\n'),
      }))}
      value={value && banks.indexOf(value)}
      onChange={(at) => onChange(banks[at]!)}
    />
  )
}
