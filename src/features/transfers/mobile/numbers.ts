import { RegEx } from '@/core/utils/validators'

export const UAE_PREFIX = '+971'
export const DIGITS = 9

/** True for what can't become a UAE mobile number, however it goes on. */
export const checkMobileNumberValid = (text: string) => !/^(5\d*)?$/.test(text)

/** The nine digits of a contact's number; nothing when it is no UAE mobile number. */
export const digitsOfContact = (number: string) =>
  new RegExp(RegEx.UAE_NUMBER).test(number) ? number.slice(-DIGITS) : undefined
