import type { Source } from '@/core/journey/sources'
import { useIsAwaited } from '@/core/state/useIsAwaited'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { fetchCurrencyRate } from '@/features/transfers/flow/state'
import { multiplyFloats } from '@/features/transfers/shared/vocabulary'

/** What a donation debits from an account in another currency. The amounts are undefined without an exchange rate. */
export function useDebit({ currency: accountCurrency }: Partial<Source> = {}, currency: string) {
  const isForeign = Boolean(accountCurrency) && accountCurrency !== currency
  const { response, loading } = useRead(
    fetchCurrencyRate,
    { data: { accountCurrency: accountCurrency ?? '', transactionCurrency: currency } },
    { skip: !isForeign },
  )
  const isLoading = useIsAwaited(isForeign && loading)
  const rate = isForeign ? response?.exchangeRate : undefined
  const debitOf = (amount: number) => (rate && amount ? multiplyFloats(amount, rate, accountCurrency) : undefined)
  return {
    isLoading,
    debitOf,
    debitText: (amount: number) => {
      const debit = debitOf(amount)
      return debit === undefined ? undefined : getCurrencyFormattedString(debit, accountCurrency)
    },
  }
}
