import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { Icon, RadioField, SelectField, TextField, type useForm } from '@/core/components'
import { digitsOf } from '@/core/components/forms/textFormats'
import { BriefcaseIcon, UserIcon } from '@/core/components/icons/drawings'
import { IbanField } from '@/core/journey/numberFields'
import type { Translate } from '@/core/i18n/textKeys'
import type { BankSearchType } from '../bankSearch/state'
import '../texts'
import { type AttributeName, attributeOf } from './attributes'
import { type FieldSchema, getRoutingCodeName, NICKNAME_LENGTH } from './beneficiaryFieldRules'
import { BankAccountType, type CountryRules } from './vocabulary'

/** Pass `{...form.text(name)}`. */
type Props = Omit<ComponentProps<typeof TextField>, 'format'> & {
  value: string
  onChangeText: (text: string) => void
}
type InCountry = Props & { selectedCountry: CountryRules }

export function NicknameField(field: Props) {
  const { t } = useTranslation()
  return (
    <TextField
      label={t('utilityLabel.nickname_input')}
      tip={t('beneficiaryDetails.nicknameTip')}
      maxLength={NICKNAME_LENGTH}
      returnKeyType="done"
      {...field}
    />
  )
}

const bankAccountTypeIcons = {
  [BankAccountType.INDIVIDUAL]: <UserIcon />,
  [BankAccountType.COMPANY]: <BriefcaseIcon />,
}

/** Whether the account belongs to a person or a company. Pass `{...form.choice(name)}`. */
export function AccountTypeSelection(field: Omit<ComponentProps<typeof RadioField<string>>, 'options'>) {
  const { t } = useTranslation()
  const options = Object.values(BankAccountType).map((value) => ({
    value,
    label: t(`moneyTransferBene.accountType.${value}`),
    icon: <Icon chip>{bankAccountTypeIcons[value]}</Icon>,
  }))
  return <RadioField<string> label={t('global.accountType')} options={options} {...field} />
}

const CodeField = (field: Props) => (
  <TextField autoCapitalize="characters" autoCorrect={false} returnKeyType="done" {...field} format="code" />
)

/** An account at this bank. */
export function AccountNumberField(field: Props) {
  const { t } = useTranslation()
  return (
    <CodeField
      label={t('shareDetails.accountNumber')}
      tip={t('global.enter12digitBankAccountNumberMessage')}
      keyboardType="number-pad"
      maxLength={12}
      {...field}
    />
  )
}

/** An account abroad: its IBAN if the country uses IBANs. */
export function ForeignAccountField({ selectedCountry, ...field }: InCountry) {
  const { t } = useTranslation()
  const { code, iban, formattingRules } = selectedCountry
  if (iban?.required) return <IbanField country={code} {...field} />
  return (
    <CodeField
      label={t('utilityLabel.accountNumberLabel')}
      maxLength={formattingRules?.accountNumberMaxLength}
      {...field}
    />
  )
}

export function SwiftCode(field: Props) {
  const { t } = useTranslation()
  return (
    <CodeField
      label={t('utilityLabel.enterSwiftNumber')}
      tip={t('enterSwiftCode.enterSwiftMessage')}
      maxLength={11}
      {...field}
    />
  )
}

export function RoutingCodeField({ selectedCountry, ...field }: InCountry) {
  const { t } = useTranslation()
  const { code, length } = selectedCountry.routingCode ?? {}
  return (
    <CodeField
      label={getRoutingCodeName(code, t)}
      tip={t('moneyTransferBene.routingCode.msg', { length })}
      maxLength={length}
      {...field}
    />
  )
}

/** The field for a code that identifies a bank. */
export function BankCodeField({ type, selectedCountry, ...field }: InCountry & { type: BankSearchType }) {
  if (type === 'iban') return <IbanField country={selectedCountry.code} {...field} />
  return type === 'swift' ? <SwiftCode {...field} /> : <RoutingCodeField selectedCountry={selectedCountry} {...field} />
}

export type AttributesProps = {
  form: ReturnType<typeof useForm<Record<string, string>>>
  fieldsSchema: FieldSchema<AttributeName>[]
}

export const labelled = (label: string, { required }: Pick<FieldSchema, 'required'>, t: Translate) =>
  required ? label : t('moneyTransferBene.optionalField', { label })

/** The fields that the beneficiary's country requires in addition to name and account. */
export function OptionalAttributes({ form, fieldsSchema }: AttributesProps) {
  const { t } = useTranslation()
  return fieldsSchema.map((field) => {
    const { name, fieldsProps } = field
    const { label: key, options, keyboardType } = attributeOf(name)
    const label = labelled(t(key), field, t)
    if (options) return <SelectField key={name} label={label} options={options(t)} {...form.choice(name)} />
    return (
      <TextField
        key={name}
        label={label}
        keyboardType={keyboardType}
        autoCapitalize="words"
        autoCorrect={false}
        returnKeyType="done"
        {...fieldsProps}
        {...form.text(name)}
        {...(keyboardType === 'number-pad' && { onChangeText: (text) => form.set(name, digitsOf(text)) })}
      />
    )
  })
}
