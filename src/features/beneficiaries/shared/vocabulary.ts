/** The payees of all transfers and payments, their banks, and the rules of their countries. */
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
  // Tools that the app lists among the transfers. The bank doesn't use these codes.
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

/** The two kinds of transfers abroad, by the names that the older screens send to the bank. */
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

/** The countries with special rules for quick remit. */
export const QRCountry = {
  AE: 'AE',
  IN: 'IN',
  PK: 'PK',
  LK: 'LK',
  NP: 'NP',
} as const

/** Anyone the customer pays: by transfer, as a biller or as a card holder. */
export type Beneficiary = BeneficiaryDetails & {
  id: string
  status?: BeneficiaryStatus
  favorite?: boolean
  createdDate?: string
  /** The remaining cooling period: "03:59", or whole hours for a biller. */
  activeAfterDuration?: string | number
  /**
   * The limits during the cooling period: the amount in dirhams, and the number of transfers. Without them, nothing can
   * be sent until it ends.
   */
  coolingLimitAmount?: number
  coolingLimitCount?: number
}

/** The data of a beneficiary that the customer enters. */
export type BeneficiaryDetails = { [Name in AttributeName]?: string } & {
  /** A `TransferType`, a `TransferTypeQR` or a biller's code. */
  serviceTypeCode: string
  nickname: string
  /** An account number, an IBAN, a card number or a consumer number. */
  accountNumber: string
  fullName?: string
  /** The final beneficiary, if the account belongs to an exchange house. */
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

/** The fields of a new beneficiary about its account, bank and address, which are sent separately from the others. */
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
  /** The name in this bank's own records. */
  bankNameDb?: string
  bankCode?: string
  branchName?: string
  bankCity?: string
  bankState?: string
  bankCountry?: string
  countryCode?: string
  swiftCode?: string
  /** Empty if the country has routing codes, but the directory lacks this bank's. */
  routingCode?: string
  /** Some directories return this instead. */
  routingNo?: string
  /** The number of the account at this bank that belongs to an IBAN. */
  accountNumber?: string
  /** The IBAN that was searched for. */
  ibanNumber?: string
  /** The account holder's name. Only banks in Pakistan return it. */
  fullName?: string
}

export type CountryAttribute = { fieldName: string; required?: boolean }

/** A country with its banks' rules for beneficiaries. */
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
    /** The pattern and the maximum length of any field, e.g. `beneficiaryCityRegex`. */
    [pattern: `${string}Regex`]: string | undefined
    [length: `${string}Length`]: number | undefined
  }
}
