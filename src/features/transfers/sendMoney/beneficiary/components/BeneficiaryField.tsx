import { useTranslation } from 'react-i18next'
import { TextField, type useForm } from '@/core/components'
import type { Translate } from '@/core/i18n/textKeys'
import { IbanField } from '@/core/journey/numberFields'
import { CountryField } from '@/core/lists/CountryField'
import { getCountryName } from '@/core/utils/countries'
import { attributeOf, isAttribute } from '@/features/beneficiaries/shared/attributes'
import { attributeSchema, nameChanger } from '@/features/beneficiaries/shared/beneficiaryFieldRules'
import {
  AccountTypeSelection,
  ForeignAccountField,
  labelled,
  NicknameField,
  OptionalAttributes,
  RoutingCodeField,
  SwiftCode,
} from '@/features/beneficiaries/shared/fields'
import type { CountryRules } from '@/features/beneficiaries/shared/vocabulary'
import { INPUT_NAME_TYPES, RoutingCodeNames } from '../../moneyTransferConstants'
import { isRoutingCode } from '../validations'

/** Any field of a beneficiary by the bank's name, for the details step and for missing fields. */

const labels: Record<string, string> = {
  addressLine1: 'addressDetails',
  fullName: 'beneficiaryFullName',
  finalName: 'finalBene',
  nickname: 'beneficiaryNickName',
  beneficiaryCountryOfResidence: 'beneficiaryCountry',
}

/** An unknown field is labelled with the bank's name for it. */
export const fieldLabel = (name: string, t: Translate) =>
  isAttribute(name)
    ? t(attributeOf(name).label)
    : t(`sendMoney.addBeneficiary.${labels[name] ?? name}`, { defaultValue: name })

function maxLengthOf(name: string, { formattingRules: limits = {}, addressMaxLength }: CountryRules) {
  const lengths: Record<string, number | undefined> = {
    addressLine1: addressMaxLength,
    fullName: limits.beneficiaryNameMaxLength,
    finalName: limits.beneficiaryNameMaxLength,
  }
  return lengths[name] ?? limits[`${name}Length`]
}

type Props = {
  name: string
  form: ReturnType<typeof useForm<Record<string, string>>>
  country: CountryRules
  isOptional?: boolean
}

export function BeneficiaryField({ name, form, country, isOptional }: Props) {
  const { t } = useTranslation()
  const label = labelled(fieldLabel(name, t), { required: !isOptional }, t)
  const isEmail = name === INPUT_NAME_TYPES.beneEmail
  const text = form.text(name)
  const choice = { label, ...form.choice(name), value: text.value, onChange: text.onChangeText }

  if (isAttribute(name))
    return <OptionalAttributes form={form} fieldsSchema={[attributeSchema(name, !isOptional, country, t)]} />
  if (isRoutingCode(name, country)) return <RoutingCodeField selectedCountry={country} {...text} />
  switch (name) {
    case RoutingCodeNames.SWIFTCODE:
      return <SwiftCode {...text} />
    case RoutingCodeNames.IBAN:
      return <IbanField country={country.code} {...text} />
    case INPUT_NAME_TYPES.accNo:
      return <ForeignAccountField selectedCountry={country} {...text} />
    case INPUT_NAME_TYPES.nickname:
      return <NicknameField {...text} />
    case INPUT_NAME_TYPES.beneAccType:
      return <AccountTypeSelection {...choice} />
    case INPUT_NAME_TYPES.beneCOR:
      return (
        <CountryField
          {...choice}
          value={text.value ? { code: text.value, name: getCountryName(text.value) ?? text.value } : undefined}
          onChange={({ code }) => text.onChangeText(code)}
        />
      )
    default:
      return (
        <TextField
          label={label}
          maxLength={maxLengthOf(name, country)}
          keyboardType={isEmail ? 'email-address' : undefined}
          autoCapitalize={isEmail ? 'none' : 'words'}
          autoCorrect={false}
          returnKeyType="done"
          {...text}
          {...(name === INPUT_NAME_TYPES.fullName && { onChangeText: nameChanger(form) })}
        />
      )
  }
}
