import { TransferType, TransferTypeQR } from '@/features/beneficiaries/shared/vocabulary'

/** The service codes of the possible payees. */
export const ServiceTypeCodes = {
  /** The customer's own account. `WITHIN_VELMORA` of `TransferType` is another customer's. */
  WITHIN_VELMORA: TransferType.WITHIN_CIF,
  /** Another customer's account. */
  ANOTHER_VELMORA: TransferType.WITHIN_VELMORA,
  LOCAL: TransferType.LOCAL,
  INTERNATIONAL: TransferType.INTERNATIONAL,
  QUICK_REMIT: TransferType.QUICK_REMIT,
  QUICK_REMIT_INDIA: TransferTypeQR.QRIN,
  QUICK_REMIT_PAKISTAN: TransferTypeQR.QRPK,
} as const

type Coded = { serviceTypeCode?: string } | undefined

export const isOwnAccount = (payee: Coded) => payee?.serviceTypeCode === ServiceTypeCodes.WITHIN_VELMORA
export const isVelmora = (payee: Coded) =>
  isOwnAccount(payee) || payee?.serviceTypeCode === ServiceTypeCodes.ANOTHER_VELMORA
export const isDomestic = (payee: Coded) => isVelmora(payee) || payee?.serviceTypeCode === ServiceTypeCodes.LOCAL

/** The two kinds of transfers abroad. */
export const TRANSFER_TYPES = [
  { type: ServiceTypeCodes.QUICK_REMIT, label: 'sendMoney.quickRemit' },
  { type: ServiceTypeCodes.INTERNATIONAL, label: 'sendMoney.normalTransfer' },
] as const
export const QR_INDEX = 0
export const SWIFT_INDEX = 1
export type TransferRoute = (typeof TRANSFER_TYPES)[number]['type']

export const ELIGIBLE = {
  YES: 'ELIGIBLE',
  NO: 'NOT_ELIGIBLE',
} as const
export type ELIGIBLE = (typeof ELIGIBLE)[keyof typeof ELIGIBLE]

export const QRCurrency = { AE: 'AED', IN: 'INR', PK: 'PKR', ID: 'IDR', NP: 'NPR' } as const

/** The smallest quick remit to Nepal. */
export const NPR_LIMIT = 100

/** For a quick remit to Sri Lanka, the source of the money is required. */
export const SOURCE_OF_FUNDS = ['SALARY', 'SAVINGS', 'BUSINESS', 'GIFT'] as const

export const RoutingCodeNames = { IBAN: 'iban', SWIFTCODE: 'swiftCode' } as const

/** The fields of every beneficiary, by the bank's names. Countries add some of `beneficiaryAttributes`. */
export const INPUT_NAME_TYPES = {
  accNo: 'accountNumber',
  addressLine1: 'addressLine1',
  beneAccType: 'beneficiaryAccountType',
  beneCOR: 'beneficiaryCountryOfResidence',
  beneEmail: 'beneficiaryEmail',
  finalName: 'finalName',
  fullName: 'fullName',
  nickname: 'nickname',
} as const
