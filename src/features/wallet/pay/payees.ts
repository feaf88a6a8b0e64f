import { ActionKeys } from '@/core/session/actionKeys'
import type { BeneficiaryUserType } from '@/core/utils/payeeQr'
import { formatMobile } from '@/core/utils/masks'
import { DIGITS, UAE_PREFIX } from '@/features/transfers/mobile/numbers'

/** The number of a recent payee as the field holds it; empty when the bank has kept too little of it. */
export const nationalDigits = (number = '') => (number.length >= DIGITS ? number.slice(-DIGITS) : '')

export const withCountryCode = (digits: string) => digits && formatMobile(UAE_PREFIX + digits)

export const entitlementToPay = (payeeType: BeneficiaryUserType) =>
  payeeType === 'CONSUMER' ? ActionKeys.VEVO_PAY_CUSTOMER_VIEW : ActionKeys.VEVO_PAY_MERCHANT_VIEW
