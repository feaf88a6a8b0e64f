import type { Fields } from '../http/fields'
import { assumed } from '../answering'
import type { Ledger, Transaction } from './ledger'

/** The UAE is four hours ahead of UTC all year round. */
const AHEAD = 4 * 3_600_000

/** The calendar day in the UAE, as 2026-06-15. */
export const dayOf = (at: number) => new Date(at + AHEAD).toISOString().slice(0, 10)

/** The transactions of a period, newest first. */
export function entriesOf({ transactions }: Ledger, body: Fields): Transaction[] {
  const [from, to] = [body.text('fromDate', '0000'), body.text('toDate', '9999')]
  return transactions.filter(({ at }) => {
    const day = dayOf(at)
    return day >= from && day <= to
  })
}

/** One page of a list. `pageNumber` starts at 1; without a `pageSize` there is one page. */
export function pageOf<Entry>(entries: Entry[], body: Fields): Entry[] {
  const size = body.number('pageSize', entries.length)
  const start = (body.number('pageNumber', 1) - 1) * size
  return entries.slice(start, start + size)
}

/** A page of an account's or a loan's transactions. */
export const statementOf = (ledger: Ledger, body: Fields) => ({
  transactions: pageOf(entriesOf(ledger, body), body).map(
    ({ reference, at, description, amount, balance, category }) => ({
      tranDate: dayOf(at),
      tranType: amount < 0 ? 'D' : 'C',
      amount: Math.abs(amount),
      description,
      ...assumed({ transactionId: reference, currency: ledger.currency, runningBalance: balance, category }),
    }),
  ),
})
