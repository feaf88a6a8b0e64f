import { ActionKeys } from '@/core/session/actionKeys'
import type { BeneficiaryUserType } from '@/core/utils/payeeQr'
import { formatMobile } from '@/core/utils/masks'
import { DIGITS, UAE_PREFIX } from '@/features/transfers/mobile/numbers'

/** A recent payee's number in the format of the input field. Empty if the bank has stored too few digits. */
export const nationalDigits = (number = '') => (number.length >= DIGITS ? number.slice(-DIGITS) : '')

export const withCountryCode = (digits: string) => digits && formatMobile(UAE_PREFIX + digits)

export const entitlementToPay = (payeeType: BeneficiaryUserType) =>
  payeeType === 'CONSUMER' ? ActionKeys.VEVO_PAY_CUSTOMER_VIEW : ActionKeys.VEVO_PAY_MERCHANT_VIEW
