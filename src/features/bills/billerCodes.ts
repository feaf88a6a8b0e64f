import { maskNumber } from '@/core/utils/masks'
import { type Biller, billers } from './billers'
import type { BillBeneficiary } from './types'

/** The services with special rules in the app. */
export const BillType = {
  RTA_SALIK: 'SALIK',
  TELECOM_DU_PREPAID_MOBILE: 'DUPG',
} as const

/** Cards of this bank and of others. They count as billers, but have their own payment journey. */
export const CardBiller = { CCP: 'CCP', PMTO: 'PMTO' } as const
export const isCardBiller = (code?: string) => code === CardBiller.CCP || code === CardBiller.PMTO

type Shown = Pick<BillBeneficiary, 'serviceTypeCode' | 'maskedCardNumber' | 'accountNumber'>

/** The number of a biller's account, or that of a card, which is always masked. */
export const shownNumber = ({ serviceTypeCode, maskedCardNumber, accountNumber }: Shown) =>
  isCardBiller(serviceTypeCode) ? maskNumber(maskedCardNumber ?? accountNumber) : accountNumber

/** The groups of billers, in display order. */
export const GroupTypes = {
  telecom: 0,
  rta: 1,
  utility: 2,
  wallet: 3,
  'credit-card': 4,
} as const

/** Which amount of a detected bill is relevant for a biller. */
export const minMaxType = {
  OUTSTANDING_DUE_AMOUNT: 'OUTSTANDING_DUE_AMOUNT',
  AVAILABLE_BALANCE_AMOUNT: 'AVAILABLE_BALANCE_AMOUNT',
} as const

const codesOf = (isMeant: (biller: Biller) => boolean) =>
  Object.entries(billers).flatMap(([code, biller]) => (isMeant(biller) ? code : []))

/** Entries that combine several services. The customer chooses one in a second step. */
export const combinedServices = codesOf(({ isCombined }) => isCombined)

export const utilities = codesOf(({ isUtility, isCombined }) => isUtility && !isCombined).map((actionLabel) => ({
  actionLabel,
}))

export const isPostpaid = (code = '') => billers[code]?.isPostpaid ?? false
export const canDetectBill = (code = '') => billers[code]?.canDetectBill ?? false

export const BILL_CURRENCY = 'AED'

/** The biller's fee for an amount. */
export function feeOf(code = '', amount: number) {
  const fee = billers[code]?.fee
  return fee && amount >= fee.from ? fee.amount : 0
}
