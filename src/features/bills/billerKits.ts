import { matches, required } from '@/core/components/forms/rules'
import type { Translate } from '@/core/i18n/textKeys'
import { alShamil, type Biller, billers } from './billers'

/** A biller that the app doesn't know yet gets the form that takes most numbers. */
export const billerComponent = (code = ''): Biller => billers[code] ?? alShamil

/** The biller and its service in one name: "Etisalat postpaid mobile". */
export const billerName = (t: Translate, code = '', otherwise = code) =>
  billers[code] ? t(billers[code].title) : otherwise

/** The rules of a number; what is wrong with it is said in the words of the tip. */
export const getAccountNumberShape = ({ accountNumber, tip }: Biller, t: Translate) => [
  required(t('validation.cannotBeEmpty')),
  matches(accountNumber.pattern, t('myBillPayments.checkNumber', { tip: t(tip) })),
]
