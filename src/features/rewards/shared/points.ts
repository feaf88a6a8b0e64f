import type { ConversionRate } from './types'

/** The largest multiple of the step that is not above the value. */
export const roundOffValue = (value: number, step: number) => (step > 0 ? Math.floor(value / step) * step : value)

/** The fewest points that can be spent. */
export const leastOf = ({ minimumValue, roundTo }: ConversionRate) => -roundOffValue(-minimumValue, roundTo)

/** What points come to: money has decimals, miles and points have none. */
export function worthOf(points: number, { exchangeRate, bonusPercent = 0, currency }: ConversionRate) {
  const units = (points * (100 + bonusPercent)) / (100 * exchangeRate)
  return currency ? Math.round(units * 100) / 100 : Math.floor(Number(units.toPrecision(12)))
}

/** What typed points come to under the bank's terms. Only the rounded points are ever carried on. */
export function convertPoints(text: string, rate: ConversionRate) {
  const points = roundOffValue(Number(text) || 0, rate.roundTo)
  const { maximumValue = Infinity } = rate
  const problem = points > maximumValue ? 'max' : points < Math.max(1, rate.minimumValue) ? 'min' : undefined
  return { points, problem, converted: problem ? undefined : worthOf(points, rate) } as const
}

/** Puts values in the place of the marks that editors write: "-minValue-". */
export const fillMarks = (text: string, values: Record<string, string>) =>
  Object.entries(values).reduce((filled, [mark, value]) => filled.replace(`-${mark}-`, () => value), text)
