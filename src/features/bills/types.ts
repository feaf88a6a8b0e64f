import type { Beneficiary } from '@/features/beneficiaries/shared/vocabulary'

/** A biller's service, with the rules of paying it. */
export type BillerService = {
  serviceTypeCode: string
  serviceType?: string
  /** What the filters go by: "Telecom", "Utility Services" … */
  category?: string
  /** The biller: "Etisalat", "DEWA" … */
  serviceGroup?: string
  /** One of `GroupTypes`. */
  group?: string
  /** The codes among which the customer chooses, when this entry stands for several services. */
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

/** The PIN of a toll account, never in the clear: encrypted on the phone, or as the bank hands it out for a saved one. */
export type SalikPin = { salikPinCode?: string; dpPublicKeyIndex?: string; dpRandomNumber?: string }

/** An account at a biller. Only one that is saved as a beneficiary has an id and a nickname. */
export type BillerAccount = SalikPin & {
  serviceTypeCode: string
  accountNumber: string
  id?: string
  nickname?: string
}

export type BillBeneficiary = Beneficiary &
  SalikPin & { category?: string; serviceType?: string; maskedCardNumber?: string }

/** What is owed on a postpaid account (less than nothing when too much was paid), or what is left on a prepaid one. */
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

/** What the steps of the older journey have settled so far. */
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
