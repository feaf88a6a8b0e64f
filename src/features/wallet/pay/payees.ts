import { ActionKeys } from '@/core/session/actionKeys'
import type { BeneficiaryUserType } from '@/core/utils/payeeQr'
import { RegEx } from '@/core/utils/validators'
import { COUNTRY_CODE } from '../sdk/vevoEnums'

export const DIGITS = 9

/** The number of a recent payee as the field holds it; empty when the bank has kept too little of it. */
export const nationalDigits = (number = '') => (number.length >= DIGITS ? number.slice(-DIGITS) : '')

export const digitsOfContact = (number: string) =>
  new RegExp(RegEx.UAE_NUMBER).test(number) ? nationalDigits(number) : ''

/** Reads from left to right in Arabic too. */
export const withCountryCode = (digits: string) => digits && `\u2066+${COUNTRY_CODE}${digits}\u2069`

export const entitlementToPay = (payeeType: BeneficiaryUserType) =>
  payeeType === 'CONSUMER' ? ActionKeys.VEVO_PAY_CUSTOMER_VIEW : ActionKeys.VEVO_PAY_MERCHANT_VIEW
