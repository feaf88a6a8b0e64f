import { useTranslation } from 'react-i18next'
import { usePrice } from '@/core/journey/usePrice'
import type { Read } from '@/core/state/defineRequest'
import { formatNumber } from '@/core/utils/amounts'
import { convertPoints, fillMarks } from './points'
import type { ConversionRate } from './types'

/** For a review: what the points come to on the terms of now, and what speaks against converting them. */
export function useWorth<Question>(
  read: Read<Question, ConversionRate>,
  question: NoInfer<Question>,
  points: number,
  entered: number,
) {
  const { t } = useTranslation()
  const worthBy = (rate: ConversionRate) => convertPoints(String(points), rate)
  const { response: rate, check, checking, notice } = usePrice(read, question, worthBy)
  const { problem, converted = entered } = rate ? worthBy(rate) : {}
  const limits = {
    minValue: formatNumber(rate?.minimumValue ?? 0),
    maxValue: formatNumber(rate?.maximumValue ?? 0),
  }
  return {
    converted,
    problem: problem && fillMarks(t(`productRewards.entry.${problem}ValueErrorMessage`), limits),
    check,
    checking,
    notice,
  }
}
