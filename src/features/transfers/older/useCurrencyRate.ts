import { useLast } from '@/core/state/useLast'
import { useRead } from '@/core/state/useRead'
import { useDebounced } from '@/core/state/useDebounced'
import { fetchCurrencyRate } from '../flow/state'

/** The entered amount: either what leaves the account, or what arrives. */
export type Typed = { isSource: boolean; text: string }

const TYPING_PAUSE = 1000

/** Fetches the rate at once, and again after each pause in typing. Until the response, the last rate is used. */
export function useCurrencyRate(accountCurrency: string, transactionCurrency: string, typed: Typed) {
  const { isSource, text } = useDebounced(typed, TYPING_PAUSE)
  const isPriced = accountCurrency !== transactionCurrency && Number(text) > 0
  const amount = isPriced && { [isSource ? 'accountCurrencyAmount' : 'transactionAmount']: text }
  const rate = useRead(fetchCurrencyRate, { data: { accountCurrency, transactionCurrency, ...amount } })
  const last = useLast(rate.response)
  return { ...rate, response: rate.error ? null : last }
}
