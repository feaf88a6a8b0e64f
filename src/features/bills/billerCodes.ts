import { type Biller, billers } from './billers'

/** The services that some screen treats apart. */
export const BillType = {
  UTILITY_SEWA: 'SEWA',
  RTA_SALIK: 'SALIK',
  TELECOM_DU_PREPAID_MOBILE: 'DUPG',
} as const

/** Cards of this bank, and of others: billers whose payment is a journey of its own. */
export const CardBiller = { CCP: 'CCP', PMTO: 'PMTO' } as const
export const isCardBiller = (code?: string) => code === CardBiller.CCP || code === CardBiller.PMTO

/** In the order in which billers are listed. */
export const GroupTypes = {
  telecom: 0,
  rta: 1,
  utility: 2,
  wallet: 3,
  'credit-card': 4,
} as const

/** Which of a detected bill's two amounts counts for a biller. */
export const minMaxType = {
  OUTSTANDING_DUE_AMOUNT: 'OUTSTANDING_DUE_AMOUNT',
  AVAILABLE_BALANCE_AMOUNT: 'AVAILABLE_BALANCE_AMOUNT',
} as const

const codesOf = (isMeant: (biller: Biller) => boolean) =>
  Object.entries(billers).flatMap(([code, biller]) => (isMeant(biller) ? code : []))

/** Entries that stand for several services, among which the customer chooses in a second step. */
export const combinedServices = codesOf(({ isCombined }) => isCombined)

export const utilities = codesOf(({ isUtility, isCombined }) => isUtility && !isCombined).map((actionLabel) => ({
  actionLabel,
}))

export const isPostpaid = (code = '') => billers[code]?.isPostpaid ?? false
export const canDetectBill = (code = '') => billers[code]?.canDetectBill ?? false

export const BILL_CURRENCY = 'AED'

const SEWA_FEE = 10
/** What the biller takes on top of an amount. */
export const feeOf = (code: string | undefined, amount: number) =>
  code === BillType.UTILITY_SEWA && amount >= 50 ? SEWA_FEE : 0
