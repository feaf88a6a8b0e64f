import { useKeyedState } from '@/core/state/useKeyedState'
import { useRead } from '@/core/state/useRead'
import { rateQueryOf } from './investmentHelpers'
import { liveRate } from './state'
import type { BankAccount, InvestmentTransfer, RateQuery } from './types'

/**
 * The rate from the investment's currency to the account's. It isn't refetched for another account in the same
 * currency.
 */
export function useLiveRate(transfer: InvestmentTransfer, account: BankAccount | undefined) {
  const [rated] = useKeyedState(account, account?.currency)
  const isSame = rated?.currency === transfer.investmentAccount.currency
  const { response, loading, retry } = useRead(liveRate, (rated && rateQueryOf(transfer, rated)) as RateQuery, {
    skip: !rated || isSame,
  })
  return { rate: isSame ? 1 : Number(response?.exchangeRate) || undefined, loading, retry }
}
