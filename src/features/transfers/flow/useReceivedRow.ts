import { useTranslation } from 'react-i18next'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { multiplyFloats } from '../shared/vocabulary'
import { fetchCurrencyRate } from './state'
import { staysInBank } from './transferStepHelpers'
import type { AmountRecord, Destination } from './types'

/** What an account at this bank gets for an amount in another currency, such as gold that is sold. No quote says that. */
export function useReceivedRow(type: string, { currency }: Destination, amtInfo: AmountRecord) {
  const { t } = useTranslation()
  const { transactionAmount, transactionCurrency: paidIn } = amtInfo
  const { response } = useRead(
    fetchCurrencyRate,
    { data: { accountCurrency: paidIn, transactionCurrency: currency ?? '' } },
    { skip: !staysInBank(type) || !currency || currency === paidIn },
  )
  if (!response?.exchangeRate) return undefined
  return {
    label: t('moneyTransfer.review.amount.received'),
    value: getCurrencyFormattedString(multiplyFloats(transactionAmount, 1 / response.exchangeRate, currency), currency),
  }
}
