import { cents } from './numbers'
import { refuse } from './refusal'

/** The value of one unit of each currency, in dirhams. */
const RATES: Readonly<Record<string, number>> = {
  AED: 1,
  USD: 3.6725,
  EUR: 3.98,
  GBP: 4.66,
  CHF: 4.12,
  SAR: 0.9793,
  QAR: 1.0086,
  KWD: 11.94,
  BHD: 9.74,
  OMR: 9.54,
  EGP: 0.0755,
  JOD: 5.18,
  INR: 0.0439,
  PKR: 0.0131,
  PHP: 0.0642,
  LKR: 0.0122,
  NPR: 0.0274,
  IDR: 0.000228,
  BDT: 0.0307,
  JPY: 0.0246,
  AUD: 2.41,
  CAD: 2.68,
  NZD: 2.19,
  // an ounce of metal
  XAU: 9650,
  XAG: 112,
}

export const currencies = Object.keys(RATES)

const worthOf = (currency: string) =>
  Object.hasOwn(RATES, currency)
    ? RATES[currency]!
    : refuse('INVALID_REQUEST', `The bank doesn't deal in "${currency}".`)

/** How many units of `to` one unit of `from` buys. */
export const rateOf = (from: string, to: string) => worthOf(from) / worthOf(to)

export const exchange = (amount: number, from: string, to: string) => cents(amount * rateOf(from, to))
