import type { Beneficiary } from '@/features/beneficiaries/shared/vocabulary'

/** A biller's service, with its payment rules. */
export type BillerService = {
  serviceTypeCode: string
  serviceType?: string
  /** The category for the filters: "Telecom", "Utility Services" … */
  category?: string
  /** The biller: "Etisalat", "DEWA" … */
  serviceGroup?: string
  /** One of `GroupTypes`. */
  group?: string
  /** The codes to choose from, if this entry combines several services. */
  subTypes?: string[]
  parentServiceTypeCode?: string
  partialPayment?: boolean
  overPayment?: boolean
  minAmount?: number | string
  maxAmount?: number | string
  multipleOf?: number | string
}

export type ServiceCategory = { category?: string; data: { serviceGroup?: string; data: BillerService[] }[] }

export type BillerEntry = { code: string; name: string; serviceTypes?: BillerEntry[] }
export type RechargeBiller = { name?: string; beneficiaryTypes?: BillerEntry[] }

/** The PIN of a toll account, always encrypted: either on the phone, or by the bank for a saved account. */
export type SalikPin = { salikPinCode?: string; dpPublicKeyIndex?: string; dpRandomNumber?: string }

/** An account at a biller. It has an id and a nickname only if it is saved as a beneficiary. */
export type BillerAccount = SalikPin & {
  serviceTypeCode: string
  accountNumber: string
  id?: string
  nickname?: string
}

export type BillBeneficiary = Beneficiary &
  SalikPin & { category?: string; serviceType?: string; maskedCardNumber?: string }

/** The amount owed on a postpaid account (negative if it was overpaid), or the balance of a prepaid one. */
export type DetectedBill = { dueAmount?: number; balanceAmount?: number; billRefNo?: string; dueDate?: string }

export type BillLimits = { currentAvailableCount?: number; currentAvailableAmount?: number }

export type BillPayment = Omit<SalikPin, 'salikPinCode'> & {
  consumerId: string
  billerType: string
  paymentMode: 'CARD' | 'ACCOUNT'
  paidAmount: number
  /** An account's number, or a card's encrypted one. */
  debitAccountNo: string
  billRefNo?: string
  /** The encrypted PIN of a toll account. */
  checkDigit?: string
  voucherType?: string
}

export type PaymentOutcome = { referenceNo?: string; paidAt?: string }

/** The choices made so far in the older journey. */
export type PaymentInfo = Omit<SalikPin, 'salikPinCode'> & {
  serviceCode?: string
  identifier?: string
  nickname?: string
  paidTo?: string
  paidAmount?: number
  billRefNo?: string
  dueAmount?: number
  /** Encrypted. */
  salikPin?: string
  isAdhoc?: boolean
  voucherType?: string
}
