import {
  ChargeBearer,
  isCcyXauXag,
  multiplyFloats,
  type Purpose,
} from '../../../src/features/transfers/shared/vocabulary'
import { controls, refuse, remember } from '../../answering'
import { rateOf } from '../../bank/currencies'
import type { Account, Card, Customer } from '../../bank/model'
import { cents } from '../../bank/numbers'
import { isCard } from '../../bank/sources'

/** The prices of transfers. Quotes and bookings both use them, so they match exactly. */

export type Kind = 'WYVA' | 'WAVA' | 'LOCAL' | 'INFT' | 'QRT'

/** In dirhams. */
export const charges = { localTransactionCharge: 1.05, internationalTransactionCharge: 42, coreBankTransactionFee: 63 }
const QUICK_REMIT_CHARGE = 15.75
const MARGIN = 0.005

/** The price of one unit of `currency` in `paidIn`; with a deal there is no margin. */
export function sellingRate(currency: string, paidIn: string, hasDeal = false) {
  if (currency === paidIn) return rateOf(currency, paidIn)
  return Number((rateOf(currency, paidIn) * (hasDeal ? 1 : 1 + MARGIN)).toPrecision(6))
}

/** The bank's buying price for one unit of `currency`, in `paidIn`. */
export const buyingRate = (currency: string, paidIn: string) =>
  Number((1 / sellingRate(paidIn, currency)).toPrecision(6))

/** Rates agreed with the dealing room; each is valid for one transfer. */
export const dealsOf = remember(
  (_customer: Customer) =>
    new Map([
      ['FX1001', 'USD'],
      ['FX1002', 'EUR'],
    ]),
)

export const promotions = [
  {
    code: 'NOFEE',
    codeAr: 'NOFEE',
    description: 'No transfer fee',
    descriptionAar: 'بدون رسوم تحويل',
    termsConditions: 'The fee is waived on a quick remit of AED 500 or more.',
    termsConditionsAr: 'تُلغى الرسوم على الحوالة السريعة التي تبلغ 500 AED أو أكثر.',
    leastDirhams: 500,
  },
]

export const purposes: Purpose[] = [
  { purposeCode: 'FAM', purposeDesc: 'Family support' },
  { purposeCode: 'EDU', purposeDesc: 'Education' },
  { purposeCode: 'MED', purposeDesc: 'Medical expenses' },
  { purposeCode: 'RNT', purposeDesc: 'Rent' },
  { purposeCode: 'SAV', purposeDesc: 'Savings' },
  { purposeCode: 'GDS', purposeDesc: 'Goods or services' },
  { purposeCode: 'LNR', purposeDesc: 'Loan repayment' },
]

controls.show('Transfers', () => [{ text: 'Deal numbers: FX1001 (USD), FX1002 (EUR). Promo code: NOFEE.' }])

export type Terms = {
  kind: Kind
  source: Account | Card
  amount: number
  /** The currency of the amount. */
  currency: string
  /** The currency that arrives, if it is another one. */
  receives?: string
  chargeBearer?: ChargeBearer
  dealNumber?: string
  promoCode?: string
}

export type Quote = ReturnType<typeof quote>

export function quote(customer: Customer, terms: Terms) {
  const { source, amount, currency, receives = currency, dealNumber, promoCode } = terms
  if (!(amount > 0) || multiplyFloats(amount, 1, currency) !== amount) refuse('TN-4001', 'This amount cannot be sent.')
  const currencies = [source.currency, currency, receives]
  if (currencies.some(isCcyXauXag) && terms.kind !== 'WYVA') refuse('TN-5001', 'Metal stays in your own accounts.')
  const dealt = dealNumber && dealsOf(customer).get(dealNumber)
  if (dealNumber && !(dealt && currencies.includes(dealt) && new Set(currencies).size > 1))
    refuse('TN-4200', 'There is no such deal for this transfer.')

  const dirhams = cents(amount * rateOf(currency, 'AED'))
  if (
    promoCode &&
    !(terms.kind === 'QRT' && promotions.some((one) => one.code === promoCode && dirhams >= one.leastDirhams))
  )
    refuse('QR-PR-1001', 'This promotion does not hold for this transfer.')

  const rate = sellingRate(currency, source.currency, Boolean(dealt))
  const converted = multiplyFloats(amount, rate, source.currency)
  const fees = promoCode ? [] : feesOf(terms)
  const charge = cents(
    fees.reduce((sum, fee) => sum + multiplyFloats(fee, localRate(source.currency), source.currency), 0),
  )
  const receivingRate = sellingRate(receives, currency, Boolean(dealt))
  const received = multiplyFloats(amount, 1 / receivingRate, receives)
  if (!converted || !received) refuse('TN-4001', 'This amount is too small to be exchanged.')
  return {
    /** The price of one unit of the amount's currency in the source's currency. */
    rate,
    /** The amount, the charges and their sum, in the source's currency. */
    converted,
    charge,
    debit: cents(converted + charge),
    chargeInDirhams: cents(fees.reduce((sum, fee) => sum + fee, 0)),
    received,
    receives,
    /** The amount that counts against limits. */
    dirhams,
  }
}

/** The exchange rate for charges, which are in dirhams. */
export const localRate = (paidIn: string) => sellingRate('AED', paidIn, true)

/**
 * The charges paid by the sender: this bank's unless the receiver pays all, and also the other banks' if the sender
 * pays all.
 */
function feesOf({ kind, source, currency, chargeBearer = ChargeBearer.SENDER }: Terms) {
  if (kind === 'WYVA' || kind === 'WAVA' || isCard(source)) return []
  if (kind === 'QRT') return [QUICK_REMIT_CHARGE]
  if (chargeBearer === ChargeBearer.RECIEVER) return []
  if (kind === 'LOCAL' && currency === 'AED') return [charges.localTransactionCharge]
  const own = currency === 'AED' ? [] : [charges.internationalTransactionCharge]
  return chargeBearer === ChargeBearer.SENDER ? [...own, charges.coreBankTransactionFee] : own
}
