/** What all transfers and payments call whom they pay, the banks where those are, and the rules of their countries. */
import type { AttributeName } from './attributes'

/** The kinds of transfer by their service codes. */
export const TransferType = {
  /** Between the customer's own accounts. */
  WITHIN_CIF: 'WYVA',
  /** To another customer of this bank; in `ServiceTypeCodes`, the same name is the customer's own account. */
  WITHIN_VELMORA: 'WAVA',
  /** To another bank in the UAE, in dirhams. */
  LOCAL: 'LOCAL',
  /** To another bank in the UAE in another currency; the bank treats it as `INTERNATIONAL`. */
  NON_AED_LOCAL: 'LOCAL-NON-AED',
  /** To a mobile number. */
  M2M: 'M2M',
  INTERNATIONAL: 'INFT',
  QUICK_REMIT: 'QRT',
  // Tools that stand among the transfers in the app; the bank doesn't know these codes.
  QRDASHBOARD: 'QRDASHBOARD',
  SWIFTGPI: 'SWIFTGPI',
  VIEWBENEFICIARY: 'VIEWBENEFICIARY',
} as const
export type TransferType = (typeof TransferType)[keyof typeof TransferType]

/** The codes of quick-remit beneficiaries in India and Pakistan; those elsewhere are `INTERNATIONAL`. */
export const TransferTypeQR = {
  QRIN: 'QRIN',
  QRPK: 'QRPK',
} as const

/** The two ways abroad, as the form-driven screens name them to the bank. */
export const BENEFICIARY_TYPE = {
  INTERNATINAL: 'international',
  QR: 'quick-remit',
} as const
export type BENEFICIARY_TYPE = (typeof BENEFICIARY_TYPE)[keyof typeof BENEFICIARY_TYPE]

export const BeneficiaryStatus = {
  ACTIVE: 'ACTIVE',
  INACTIVE: 'INACTIVE',
  IN_COOLING_PERIOD: 'IN_COOLING_PERIOD',
  DRAFT: 'DRAFT',
} as const
export type BeneficiaryStatus = (typeof BeneficiaryStatus)[keyof typeof BeneficiaryStatus]

export const BankAccountType = {
  INDIVIDUAL: 'INDIVIDUAL',
  COMPANY: 'COMPANY',
} as const
export type BankAccountType = (typeof BankAccountType)[keyof typeof BankAccountType]

export const BeneficiaryRelationShip = {
  SPOUSE: 'SPOUSE',
  PARENT: 'PARENT',
  SIBLING: 'SIBLING',
  CHILD: 'CHILD',
  NOT_RELATED: 'NOT_RELATED',
} as const
export type BeneficiaryRelationShip = (typeof BeneficiaryRelationShip)[keyof typeof BeneficiaryRelationShip]

/** The countries that quick remit treats apart. */
export const QRCountry = {
  AE: 'AE',
  IN: 'IN',
  PK: 'PK',
  LK: 'LK',
  NP: 'NP',
} as const

/** Somebody whom the customer pays: by transfer, or as a biller or the holder of a card. */
export type Beneficiary = BeneficiaryDetails & {
  id: string
  status?: BeneficiaryStatus
  favorite?: boolean
  createdDate?: string
  /** What is left of the cooling period: "03:59", or a biller's in whole hours. */
  activeAfterDuration?: string | number
  /** How much, in dirhams, and how often it can be paid meanwhile. Without these it can't be paid before the end. */
  coolingLimitAmount?: number
  coolingLimitCount?: number
}

/** What the customer tells the bank about a beneficiary. */
export type BeneficiaryDetails = { [Name in AttributeName]?: string } & {
  /** A `TransferType`, a `TransferTypeQR` or a biller's code. */
  serviceTypeCode: string
  nickname: string
  /** An account number, an IBAN, a card number or a consumer number. */
  accountNumber: string
  fullName?: string
  /** Who gets the money in the end, when the account is an exchange house's. */
  finalName?: string
  currency?: string
  beneficiaryAccountType?: BankAccountType
  myAccInOtherBank?: boolean

  bankName?: string
  bankCode?: string
  bankBranchName?: string
  bankCity?: string
  bankState?: string
  bankCountry?: string
  bankCountryISO?: string
  swiftCode?: string
  routingCode?: string
  routingCodeType?: string

  addressLine1?: string
  addressLine2?: string
  addressLine3?: string
  beneficiaryCountryOfResidence?: string
  beneficiaryEmail?: string
  beneficiaryRelationship?: BeneficiaryRelationShip
  documentNumber?: string
}

/** The fields of a new beneficiary that tell of its account, its bank and its address; they travel apart from the rest. */
export const beneCreationEncriptionKey = [
  'accountNumber',
  'routingCode',
  'addressLine1',
  'addressLine2',
  'addressLine3',
  'bankName',
  'bankCountry',
  'bankState',
  'bankCity',
  'swiftCode',
  'bankBranchName',
  'source',
  'bankCode',
  'bankSearchType',
] as const

/** A branch that a search for banks has found. */
export type BankRecord = {
  bankName: string
  /** The name as this bank's own records have it. */
  bankNameDb?: string
  bankCode?: string
  branchName?: string
  bankCity?: string
  bankState?: string
  bankCountry?: string
  countryCode?: string
  swiftCode?: string
  /** Empty when the country has routing codes and the directory doesn't know this bank's. */
  routingCode?: string
  /** What some directories give in its place. */
  routingNo?: string
  /** The account at this bank that an IBAN stands for. */
  accountNumber?: string
  /** The IBAN that was searched for. */
  ibanNumber?: string
  /** Whose account it is, where the bank could ask: in Pakistan. */
  fullName?: string
}

export type CountryAttribute = { fieldName: string; required: boolean }

/** A country with what its banks ask about a beneficiary. */
export type CountryRules = {
  code: string
  name: string
  nativeCurrency?: string
  iban?: { length: number; required: boolean }
  routingCode?: { code: string; length: number; required: boolean; routingCodeRegex: string }
  additionalFields?: { fieldName: string }[]
  mandatoryAttributes?: CountryAttribute[]
  optionalAttributes?: CountryAttribute[]
  addressMinLength?: number
  addressMaxLength?: number
  addressRegex?: string
  addressLine1Required?: boolean
  addressLine2Required?: boolean
  addressLine3Required?: boolean
  formattingRules?: {
    accountNumberMinLength?: number
    accountNumberMaxLength?: number
    beneficiaryNameMinLength?: number
    beneficiaryNameMaxLength?: number
    beneficiarySingleNameAllowed?: boolean
    beneficiaryMobileNumberMinLength?: number
    beneficiaryMobileNumberMaxLength?: number
    /** The pattern and the greatest length of any field, such as `beneficiaryCityRegex`. */
    [pattern: `${string}Regex`]: string | undefined
    [length: `${string}Length`]: number | undefined
  }
}
