import { useTranslation } from 'react-i18next'
import { usePrice } from '@/core/journey/usePrice'
import type { Read } from '@/core/state/defineRequest'
import { formatNumber } from '@/core/utils/amounts'
import { convertPoints, fillMarks, leastOf, worthOf } from './points'
import type { ConversionRate } from './types'

/** For a review: the current value of the points, and the reason if they can't be converted any more. */
export function useWorth<Payload>(
  read: Read<Payload, ConversionRate>,
  payload: NoInfer<Payload>,
  points: number,
  known: ConversionRate,
) {
  const { t } = useTranslation()
  const worthIn = (rate: ConversionRate) => ({
    converted: worthOf(points, rate),
    problem: convertPoints(String(points), rate).problem,
  })
  const price = usePrice(read, payload, worthIn, { known, chargesCurrentPrice: true })
  const rate = price.response ?? known
  const { converted, problem } = worthIn(rate)
  const limits = { minValue: formatNumber(leastOf(rate)), maxValue: formatNumber(rate.maximumValue ?? 0) }
  return {
    converted,
    problem: problem && fillMarks(t(`productRewards.entry.${problem}ValueErrorMessage`), limits),
    price,
  }
}
