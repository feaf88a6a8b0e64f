import { ActionKeys } from '@/core/session/actionKeys'

/** The bank's names for the products of the campaign. */
export const EarlyBirdCashbacks = {
  VTC: 'VTC',
  INSURANCE: 'INSURANCE',
  DEBIT_CARD: 'DEBIT_CARD',
  QUICK_REMIT: 'QUICK_REMIT',
  MOTOR_INSURANCE: 'MOTOR_INSURANCE',
} as const
export type EarlyBirdCashbacks = keyof typeof EarlyBirdCashbacks

export const CashbackStatus = { FULLY_EARNED: 'FULLY_EARNED', NOT_FULLY_EARNED: 'NOT_FULLY_EARNED' } as const
export type CashbackStatus = keyof typeof CashbackStatus

/** The keys of the same products in the total. */
export const CashbackCalculationKeys = {
  VTC: 'vtc',
  INSURANCE: 'insurance',
  MOTOT_INSURANCE: 'motorInsurance',
  DEBIT_CARD: 'debitCard',
  QR: 'quickRemit',
} as const
export type CashbackKey = (typeof CashbackCalculationKeys)[keyof typeof CashbackCalculationKeys]

export const CashbackCalculationStatus = { NOT_SET: 'NOT_SET', CALCULATED: 'CALCULATED' } as const

/** The customer's progress with one product. */
export type ProductCashback = {
  cashbackType: string
  cashbackAmount: number
  totalSpent: number
  /** The amount to spend or send to earn the cashback. */
  eligibilityAmount: number
}

const actionKeys: Record<EarlyBirdCashbacks, string[]> = {
  VTC: [ActionKeys.EARLYBIRDCASHBACK_VTC_VIEW, ActionKeys.VELMORATAVINOR_VIEW],
  INSURANCE: [ActionKeys.EARLYBIRDCASHBACK_INSURANCE_VIEW, ActionKeys.INSURANCE_APPLY],
  DEBIT_CARD: [ActionKeys.EARLYBIRDCASHBACK_DEBITCARD_VIEW],
  QUICK_REMIT: [ActionKeys.EARLYBIRDCASHBACK_QR_VIEW],
  MOTOR_INSURANCE: [ActionKeys.EARLYBIRDCASHBACK_MOTORINSURANCE_VIEW],
}

export const getCashbackActionKeys = (product: string): string[] =>
  Object.hasOwn(actionKeys, product) ? actionKeys[product as EarlyBirdCashbacks] : []

export const isFullyEarned = ({ totalSpent, eligibilityAmount }: Partial<ProductCashback>) =>
  totalSpent !== undefined && eligibilityAmount !== undefined && totalSpent > -1 && totalSpent >= eligibilityAmount
