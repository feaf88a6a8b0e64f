import { useState } from 'react'
import { useRead } from '@/core/state/useRead'
import { rateQueryOf } from './investmentHelpers'
import { liveRate } from './state'
import type { BankAccount, InvestmentTransfer, RateQuery } from './types'

/** What one unit of the investment's currency comes to in an account's; another account in that currency has the same. */
export function useLiveRate(transfer: InvestmentTransfer, account: BankAccount | undefined) {
  const [rated, setRated] = useState(account)
  if (account?.currency !== rated?.currency) setRated(account)
  const isSame = rated?.currency === transfer.investmentAccount.currency
  const { response, loading, retry } = useRead(liveRate, (rated && rateQueryOf(transfer, rated)) as RateQuery, {
    skip: !rated || isSame,
  })
  return { rate: isSame ? 1 : Number(response?.exchangeRate) || undefined, loading, retry }
}
