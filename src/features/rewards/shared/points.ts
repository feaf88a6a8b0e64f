import type { ConversionRate } from './types'

/** Rounds down to a multiple of the step. */
export const roundOffValue = (value: number, step: number) => (step > 0 ? Math.floor(value / step) * step : value)

/** The minimum number of points that can be spent: at least one step, and rounded up to a full one. */
export const leastOf = ({ minimumValue, roundTo }: ConversionRate) =>
  Math.max(1, roundTo, -roundOffValue(-minimumValue, roundTo))

/** The value of points. Money has two decimals; miles and points have none. */
export function worthOf(points: number, { exchangeRate, bonusPercent = 0, currency }: ConversionRate) {
  const units = (points * (100 + bonusPercent)) / (100 * exchangeRate)
  return currency ? Math.round(units * 100) / 100 : Math.floor(Number(units.toPrecision(12)))
}

/** Converts the input with the bank's terms. `points` is rounded, and is the only number to use from here on. */
export function convertPoints(text: string, rate: ConversionRate) {
  const points = roundOffValue(Number(text) || 0, rate.roundTo)
  const { maximumValue = Infinity } = rate
  const problem = points > maximumValue ? 'max' : points < leastOf(rate) ? 'min' : undefined
  return { points, problem, converted: problem ? undefined : worthOf(points, rate) } as const
}

/** Replaces placeholders like "-minValue-" in texts of the content system. */
export const fillMarks = (text: string, values: Record<string, string>) =>
  Object.entries(values).reduce((filled, [mark, value]) => filled.replace(`-${mark}-`, () => value), text)
