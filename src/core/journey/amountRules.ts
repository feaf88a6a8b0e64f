import { checkInvalidAmount } from '@/core/components/forms/amountText'
import { translate } from '@/core/i18n/texts'
import { type Amount, decimalsOf, getCurrencyFormattedString } from '@/core/utils/amounts'
import './texts'

export type AmountRules = {
  currency: string
  /** Defaults to those of the currency. Set it for whole ounces or points. */
  decimals?: number
  min?: Amount
  max?: Amount
  /** The balance or credit limit of the source, in the same currency. */
  available?: Amount
  multipleOf?: Amount
}

/** In thousandths, so that 0.3 is a multiple of 0.1. A limit that the bank omits is NaN, so its check never fails. */
const units = (amount: Amount) => Math.round(Number.parseFloat(String(amount).replaceAll(',', '')) * 1000)

/** Returns the rule that an amount breaks, or undefined if it is valid. */
export function amountProblem(value: string, rules: AmountRules) {
  const { currency, decimals = decimalsOf(currency), min, max, available, multipleOf } = rules
  const amount = units(value)
  if (checkInvalidAmount(value) || !amount) return 'missing'
  if (amount % 10 ** (3 - decimals)) return 'decimals'
  // If both limits are exceeded, report the lower one.
  if (amount > units(max) && !(units(available) < units(max))) return 'max'
  if (amount > units(available)) return 'available'
  if (amount < units(min)) return 'min'
  if (amount % units(multipleOf)) return 'multipleOf'
  return undefined
}

/** The maximum to show: `max`, or `available` if that is lower and still covers `min`. */
export function mostOf({ min, max, available }: AmountRules) {
  const coversMin = units(available) > 0 && !(units(available) < units(min))
  return coversMin && !(units(available) > units(max)) ? available : max
}

export const aboutDecimals = (count: number) =>
  translate(count ? 'journey.amount.decimals' : 'journey.amount.wholeOnly', { count })

/** `amountProblem` as a form rule, which returns the message to show. An empty amount fails. */
export const validAmount = (rules: AmountRules) => (value: string) => {
  const problem = amountProblem(value, rules)
  if (problem === 'missing') return translate('journey.amount.missing')
  if (problem === 'decimals') return aboutDecimals(rules.decimals ?? decimalsOf(rules.currency))
  return (
    problem &&
    translate(`journey.amount.${problem}`, { amount: getCurrencyFormattedString(rules[problem], rules.currency) })
  )
}
