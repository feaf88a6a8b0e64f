import type { KeyboardTypeOptions } from 'react-native'
import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { type BeneficiaryDetails, BeneficiaryRelationShip, type CountryRules } from './vocabulary'

type Attribute = {
  label: TextKey
  /** The section of the page. */
  group: 'address' | 'person'
  /** For countries whose rules contain no length. */
  maxLength?: number
  /** Number pads accept only digits. */
  keyboardType?: KeyboardTypeOptions
  tip?: TextKey
  /** The options to choose from. Without them, the value is entered as text. */
  options?: (t: Translate) => { value: string; label: string }[]
}

export const getBeneficiaryRelationShipList = (t: Translate) =>
  Object.values(BeneficiaryRelationShip).map((value) => ({
    value,
    label: t(`global.${value.toLowerCase() as Lowercase<typeof value>}`),
  }))

/**
 * Additional data that a country's banks may require about a beneficiary, by the bank's names and in the order of the
 * forms. To add an attribute, add an entry here and its text: both forms include it if the country's rules list it, and
 * the orders, reviews and beneficiary pages use this table.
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

/** The attributes in a country's rules, and whether each is required. The rules use two names for the mobile number. */
export const attributesIn = ({ optionalAttributes = [], mandatoryAttributes = [] }: Partial<CountryRules>) =>
  new Map(
    [...optionalAttributes, ...mandatoryAttributes].map((one) => [
      one.fieldName === 'beneficiaryMobileNumber' ? 'beneficiaryMobile' : one.fieldName,
      one.required ?? mandatoryAttributes.includes(one),
    ]),
  )

type Details = Partial<BeneficiaryDetails>

export const attributeValues = (one: Details) =>
  Object.fromEntries(names.map((name) => [name, one[name]])) as Pick<Details, AttributeName>

/** The given attributes as rows for a review. */
export const attributeRows = (one: Details, attributes: AttributeName[], t: Translate) =>
  attributes.map((name) => {
    const { label, options } = attributeOf(name)
    const chosen = options?.(t).find(({ value }) => value === one[name])
    return { label: t(label), value: chosen?.label ?? one[name] }
  })
