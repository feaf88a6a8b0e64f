import { matches, required } from '@/core/components/forms/rules'
import type { Translate } from '@/core/i18n/textKeys'
import { alShamil, type Biller, billers } from './billers'

/** An unknown biller uses the form that accepts most numbers. */
export const billerComponent = (code = ''): Biller => billers[code] ?? alShamil

/** The biller and its service in one name: "Etisalat postpaid mobile". */
export const billerName = (t: Translate, code = '', otherwise = code) =>
  billers[code] ? t(billers[code].title) : otherwise

/** The rules for an account number. The error text is the field's tip. */
export const getAccountNumberShape = ({ accountNumber, tip }: Biller, t: Translate) => [
  required(t('validation.cannotBeEmpty')),
  matches(accountNumber.pattern, t('myBillPayments.checkNumber', { tip: t(tip) })),
]
