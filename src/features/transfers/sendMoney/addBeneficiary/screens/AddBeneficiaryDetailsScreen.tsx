import { useTranslation } from 'react-i18next'
import { LabelledSwitch, Page, rules, Section, TextField, useForm } from '@/core/components'
import { useKept } from '@/core/navigation/answers'
import {
  type ROUTE_ADD_BENEFICIARY_DETAILS_SCREEN,
  ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { attributesIn, attributesOf } from '@/features/beneficiaries/shared/attributes'
import { firstNameOf } from '@/features/beneficiaries/shared/beneficiaryFieldRules'
import { BankAccountType, type CountryRules, TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { BeneficiaryField, fieldLabel } from '../../beneficiary/components/BeneficiaryField'
import { personalDetailValidations } from '../../beneficiary/validations'
import { INPUT_NAME_TYPES } from '../../moneyTransferConstants'
import { type Draft, serviceTypeOf } from '../payload'

const { addressLine1, beneAccType, beneCOR, beneEmail, finalName, fullName, nickname } = INPUT_NAME_TYPES

const ADDRESS = [addressLine1, ...attributesOf('address'), beneCOR]
const CONTACT = [...attributesOf('person'), beneEmail]

/**
 * The fields for each section of the page. Banks in the UAE need no address, but fields that the bank lacks are always
 * included.
 */
function getFields(draft: Draft, country: CountryRules) {
  const type = serviceTypeOf(draft)
  const names = [beneAccType, fullName, nickname]
  const isLacking = (name: string) => Boolean(draft.lacking?.includes(name))
  if (type !== TransferType.INTERNATIONAL)
    return { names, address: ADDRESS.filter(isLacking), contact: CONTACT.filter(isLacking), optional: [] }
  const attributes = attributesIn(country)
  const always: string[] = [addressLine1, beneCOR, beneEmail]
  const isIncluded = (name: string) => isLacking(name) || always.includes(name) || attributes.has(name)
  return {
    names,
    address: ADDRESS.filter(isIncluded),
    contact: [...CONTACT.filter(isIncluded), finalName],
    optional: [finalName, beneEmail, ...[...attributes.keys()].filter((name) => !attributes.get(name))],
  }
}

type Props = ScreenProps<typeof ROUTE_ADD_BENEFICIARY_DETAILS_SCREEN>

export default function AddBeneficiaryDetailsScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const { beneficiary, country, hasTitle } = route.params
  const { names, address, contact, optional } = getFields(beneficiary, country)
  const fieldNames = [...names, ...address, ...contact]
  const isOptional = (name: string) => optional.some((one) => one === name)
  const known: Draft = {
    beneficiaryCountryOfResidence: beneficiary.addressCountry?.code ?? country.code,
    beneficiaryPassport: beneficiary.documentNumber,
    ...beneficiary,
    nickname: beneficiary.nickname ?? firstNameOf(beneficiary.fullName),
    beneficiaryAccountType:
      (beneficiary.beneficiaryAccountType?.toUpperCase() as BankAccountType) || BankAccountType.INDIVIDUAL,
  }
  const validations = personalDetailValidations(country, t)
  const rulesOf = (name: string) => [
    ...(isOptional(name) ? [] : [rules.required(t('validation.cannotBeEmpty'))]),
    ...(hasTitle && name === fullName ? [] : (validations[name] ?? [])),
  ]
  // Another bank, IBAN or name from the bank means another beneficiary, whose input is stored separately.
  const iban = country.iban && beneficiary.accountNumber
  const about = `${country.code} ${beneficiary.bankName} ${iban} ${beneficiary.fullName}`
  const form = useForm<Record<string, string>>(
    Object.fromEntries(fieldNames.map((name) => [name, String(known[name as keyof Draft] ?? '')])),
    Object.fromEntries(fieldNames.map((name) => [name, rulesOf(name)])),
    { keeps: about },
  )
  const [isOwnCompany, setIsOwnCompany] = useKept(about, 'isOwnCompany', Boolean(beneficiary.myAccInOtherBank))
  const isCompany = form.values.beneficiaryAccountType === BankAccountType.COMPANY

  const review = form.submit((values) => {
    const typed = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, value.trim()]))
    const myAccInOtherBank = isCompany && isOwnCompany
    navigation.navigate(ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN, {
      beneficiary: { ...beneficiary, ...typed, myAccInOtherBank },
    })
  })
  const field = (name: string) =>
    hasTitle && name === fullName ? (
      <TextField
        key={name}
        disabled
        label={fieldLabel(name, t)}
        value={beneficiary.fullName}
        tip={t('sendMoney.addBeneficiary.titleFromBank')}
      />
    ) : (
      <BeneficiaryField key={name} name={name} form={form} country={country} isOptional={isOptional(name)} />
    )

  return (
    <Page
      title={t('sendMoney.addBeneficiary.personalDetails')}
      progress={2 / 3}
      action={{ label: t('common.continue'), onPress: review }}
    >
      {names.map(field)}
      {isCompany && (
        <LabelledSwitch
          label={t('sendMoney.addBeneficiary.companyInfo')}
          isSwitchOn={isOwnCompany}
          handleSwitch={setIsOwnCompany}
        />
      )}
      {address.length > 0 && <Section title={t('sendMoney.addBeneficiary.address')}>{address.map(field)}</Section>}
      {contact.length > 0 && <Section title={t('sendMoney.addBeneficiary.more')}>{contact.map(field)}</Section>}
    </Page>
  )
}
