import { useTranslation } from 'react-i18next'
import { indicative, type ReviewRows } from '@/core/journey/summary'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { exchangeRateText, multiplyFloats } from '../shared/vocabulary'
import { fetchCurrencyRate } from './state'
import { isConverted } from './transferStepHelpers'
import type { AmountRecord, Destination } from './types'

/**
 * The amount and the rate if an account at this bank receives another currency, e.g. when gold is sold. The rows have no
 * values until the rate has loaded.
 */
export function useReceivedRows(type: string, { currency }: Destination, amtInfo: AmountRecord): ReviewRows {
  const { t } = useTranslation()
  const { transactionAmount, transactionCurrency: paidIn } = amtInfo
  const { response, loading } = useRead(
    fetchCurrencyRate,
    { data: { accountCurrency: paidIn, transactionCurrency: currency ?? '' } },
    { skip: !isConverted(type, currency, paidIn) },
  )
  const rate = response?.exchangeRate
  if (!currency || (!rate && !loading)) return []
  return [
    { label: t('moneyTransfer.review.exchangeRate'), value: exchangeRateText(currency, rate, paidIn) },
    {
      label: t('moneyTransfer.review.amount.received'),
      value: rate && getCurrencyFormattedString(multiplyFloats(transactionAmount, 1 / rate, currency), currency),
      ...indicative(t, type === TransferType.WITHIN_CIF),
    },
  ]
}
