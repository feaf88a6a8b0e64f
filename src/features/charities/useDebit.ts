import { useEffect, useState } from 'react'
import type { Source } from '@/core/journey/sources'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { fetchCurrencyRate } from '@/features/transfers/flow/state'
import { multiplyFloats } from '@/features/transfers/shared/vocabulary'

/** The maximum time to wait for the exchange rate, in milliseconds. */
const PATIENCE = 5000

/** What a donation debits from an account in another currency. The amounts are undefined without an exchange rate. */
export function useDebit({ currency: accountCurrency }: Partial<Source> = {}, currency: string) {
  const isForeign = Boolean(accountCurrency) && accountCurrency !== currency
  const { response, loading } = useRead(
    fetchCurrencyRate,
    { data: { accountCurrency: accountCurrency ?? '', transactionCurrency: currency } },
    { skip: !isForeign },
  )
  const isWaiting = isForeign && loading
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    if (!isWaiting) return
    const timer = setTimeout(() => setIsLate(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [isWaiting])
  const rate = isForeign ? response?.exchangeRate : undefined
  const debitOf = (amount: number) => (rate && amount ? multiplyFloats(amount, rate, accountCurrency) : undefined)
  return {
    isLoading: isWaiting && !isLate,
    debitOf,
    debitText: (amount: number) => {
      const debit = debitOf(amount)
      return debit === undefined ? undefined : getCurrencyFormattedString(debit, accountCurrency)
    },
  }
}
