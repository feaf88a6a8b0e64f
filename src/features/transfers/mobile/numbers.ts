import { RegEx } from '@/core/utils/validators'

export const UAE_PREFIX = '+971'
export const DIGITS = 9

/** Whether the input can't be the beginning of a UAE mobile number. */
export const checkMobileNumberValid = (text: string) => !/^(5\d*)?$/.test(text)

/**
 * The nine digits of a mobile number on record. Undefined if it isn't from the UAE: its end may be a stranger's number
 * here.
 */
export const digitsOfContact = (number: string) =>
  new RegExp(RegEx.UAE_NUMBER).test(number) ? number.slice(-DIGITS) : undefined
