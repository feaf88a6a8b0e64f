import { useTranslation } from 'react-i18next'
import { usePrice } from '@/core/journey/usePrice'
import type { Read } from '@/core/state/defineRequest'
import { formatNumber } from '@/core/utils/amounts'
import { convertPoints, fillMarks, worthOf } from './points'
import type { ConversionRate } from './types'

/** For a review: what the points come to on the terms of now, and what speaks against converting them. */
export function useWorth<Question>(
  read: Read<Question, ConversionRate>,
  question: NoInfer<Question>,
  points: number,
  known: ConversionRate,
) {
  const { t } = useTranslation()
  const worthIn = (rate: ConversionRate) => ({
    converted: worthOf(points, rate),
    problem: convertPoints(String(points), rate).problem,
  })
  const price = usePrice(read, question, worthIn, { known, isUnnamed: true })
  const rate = price.response ?? known
  const { converted, problem } = worthIn(rate)
  const limits = { minValue: formatNumber(rate.minimumValue), maxValue: formatNumber(rate.maximumValue ?? 0) }
  return {
    converted,
    problem: problem && fillMarks(t(`productRewards.entry.${problem}ValueErrorMessage`), limits),
    price,
  }
}
