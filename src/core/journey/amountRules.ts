import { checkInvalidAmount } from '@/core/components/forms/amountText'
import { translate } from '@/core/i18n/texts'
import { type Amount, decimalsOf, getCurrencyFormattedString } from '@/core/utils/amounts'
import './texts'

export type AmountRules = {
  currency: string
  /** Where they are not the currency's: whole ounces, points. */
  decimals?: number
  min?: Amount
  max?: Amount
  /** What the source holds, in the same currency. */
  available?: Amount
  multipleOf?: Amount
}

/** Counted in thousandths, where 0.3 is a multiple of 0.1. A limit that the bank left out is not a number. */
const units = (amount: Amount) => Math.round(Number.parseFloat(String(amount).replaceAll(',', '')) * 1000)

/** What is wrong with an amount; nothing when the journey may go on with it. */
export function amountProblem(value: string, rules: AmountRules) {
  const { currency, decimals = decimalsOf(currency), min, max, available, multipleOf } = rules
  const amount = units(value)
  if (checkInvalidAmount(value) || !amount) return 'missing'
  if (amount % 10 ** (3 - decimals)) return 'decimals'
  // Of two limits that are passed, the lower one is the one to keep to.
  if (amount > units(max) && !(units(available) < units(max))) return 'max'
  if (amount > units(available)) return 'available'
  if (amount < units(min)) return 'min'
  if (amount % units(multipleOf)) return 'multipleOf'
  return undefined
}

/** The most that can be entered: the limit, or what the source holds when that is less and still enough for the least. */
export function mostOf({ min, max, available }: AmountRules) {
  const isHeld = units(available) > 0 && !(units(available) < units(min))
  return isHeld && !(units(available) > units(max)) ? available : max
}

export const aboutDecimals = (count: number) =>
  translate(count ? 'journey.amount.decimals' : 'journey.amount.wholeOnly', { count })

/** The same in the customer's words, as a rule of a form. An empty amount does not pass. */
export const validAmount = (rules: AmountRules) => (value: string) => {
  const problem = amountProblem(value, rules)
  if (problem === 'missing') return translate('journey.amount.missing')
  if (problem === 'decimals') return aboutDecimals(rules.decimals ?? decimalsOf(rules.currency))
  return (
    problem &&
    translate(`journey.amount.${problem}`, { amount: getCurrencyFormattedString(rules[problem], rules.currency) })
  )
}
