import type { KeyboardTypeOptions } from 'react-native'
import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { type BeneficiaryDetails, BeneficiaryRelationShip, type CountryRules } from './vocabulary'

type Attribute = {
  label: TextKey
  /** The part of a page where it stands. */
  group: 'address' | 'person'
  /** For countries whose rules name no length. */
  maxLength?: number
  /** A number pad takes digits only. */
  keyboardType?: KeyboardTypeOptions
  tip?: TextKey
  /** It is chosen from these. */
  options?: (t: Translate) => { value: string; label: string }[]
}

export const getBeneficiaryRelationShipList = (t: Translate) =>
  Object.values(BeneficiaryRelationShip).map((value) => ({
    value,
    label: t(`global.${value.toLowerCase() as Lowercase<typeof value>}`),
  }))

/**
 * What the banks of a country may ask about a beneficiary beside the account, by their names for it and in the order of
 * the forms. A line here and its text are all that a new one needs: both forms that add beneficiaries ask for it where
 * the country's rules list it, and the orders, the reviews and the pages of beneficiaries have it.
 */
export const beneficiaryAttributes = {
  beneficiaryCity: { group: 'address', label: 'moneyTransferBene.optionalAttributes.beneficiaryCity' },
  beneficiaryState: { group: 'address', label: 'moneyTransferBene.optionalAttributes.beneficiaryState' },
  beneficiaryPostalCode: { group: 'address', label: 'moneyTransferBene.optionalAttributes.beneficiaryPostalCode' },
  beneficiaryMobile: {
    group: 'person',
    label: 'moneyTransferBene.optionalAttributes.beneficiaryMobile',
    tip: 'utilityTips.beneMobileNoHelper',
    keyboardType: 'number-pad',
  },
  beneficiaryRelationship: {
    group: 'person',
    label: 'moneyTransferBene.optionalAttributes.beneficiaryRelationship',
    options: getBeneficiaryRelationShipList,
  },
  beneficiaryPassport: {
    group: 'person',
    label: 'moneyTransferBene.optionalAttributes.beneficiaryPassport',
    maxLength: 35,
  },
} satisfies Record<string, Attribute>

export type AttributeName = keyof typeof beneficiaryAttributes

export const isAttribute = (name: string): name is AttributeName => name in beneficiaryAttributes
export const attributeOf = (name: AttributeName): Attribute => beneficiaryAttributes[name]

const names = Object.keys(beneficiaryAttributes) as AttributeName[]
export const attributesOf = (group: Attribute['group']) => names.filter((name) => attributeOf(name).group === group)

/** The attributes that a country lists, and whether it insists on them. It has two names for the mobile number. */
export const attributesIn = ({ optionalAttributes = [], mandatoryAttributes = [] }: Partial<CountryRules>) =>
  new Map(
    [...optionalAttributes, ...mandatoryAttributes].map(({ fieldName, required }) => [
      fieldName === 'beneficiaryMobileNumber' ? 'beneficiaryMobile' : fieldName,
      required,
    ]),
  )

type Details = Partial<BeneficiaryDetails>

export const attributeValues = (one: Details) =>
  Object.fromEntries(names.map((name) => [name, one[name]])) as Pick<Details, AttributeName>

/** What is known of them, for a review. */
export const attributeRows = (one: Details, asked: AttributeName[], t: Translate) =>
  asked.map((name) => {
    const { label, options } = attributeOf(name)
    const chosen = options?.(t).find(({ value }) => value === one[name])
    return { label: t(label), value: chosen?.label ?? one[name] }
  })
