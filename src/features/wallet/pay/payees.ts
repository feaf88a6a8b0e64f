import { ActionKeys } from '@/core/session/actionKeys'
import type { BeneficiaryUserType } from '@/core/utils/payeeQr'
import { DIGITS, formatMobile, UAE_PREFIX } from '@/features/transfers/mobile/numbers'

/** The number of a recent payee as the field holds it; empty when the bank has kept too little of it. */
export const nationalDigits = (number = '') => (number.length >= DIGITS ? number.slice(-DIGITS) : '')

/** Reads from left to right in Arabic too. */
export const withCountryCode = (digits: string) => digits && `\u2066${formatMobile(UAE_PREFIX + digits)}\u2069`

export const entitlementToPay = (payeeType: BeneficiaryUserType) =>
  payeeType === 'CONSUMER' ? ActionKeys.VEVO_PAY_CUSTOMER_VIEW : ActionKeys.VEVO_PAY_MERCHANT_VIEW
