import type { Fields } from '../http/fields'
import type { Ledger, Transaction } from './ledger'

/** The UAE is four hours ahead all year round. */
const AHEAD = 4 * 3_600_000

/** The calendar day of a moment, as the bank's books write it: 2026-06-15. */
export const dayOf = (at: number) => new Date(at + AHEAD).toISOString().slice(0, 10)

/** The entries of a period that hold the words searched for, newest first. */
export function entriesOf({ transactions }: Ledger, body: Fields): Transaction[] {
  const [from, to] = [body.text('fromDate', '0000'), body.text('toDate', '9999')]
  const search = body.text('search', '').trim().toLowerCase()
  return transactions.filter(({ at, description, amount }) => {
    const day = dayOf(at)
    if (day < from || day > to) return false
    return !search || description.toLowerCase().includes(search) || Math.abs(amount).toFixed(2).startsWith(search)
  })
}

/** One page of a list; `pageNumber` counts from 1, and without a `pageSize` everything is one page. */
export function pageOf<Entry>(entries: Entry[], body: Fields): Entry[] {
  const size = body.number('pageSize', entries.length)
  const start = (body.number('pageNumber', 1) - 1) * size
  return entries.slice(start, start + size)
}

/** A page of an account's, card's or loan's entries, as the app lists them. */
export function statementOf(ledger: Ledger, body: Fields) {
  const entries = entriesOf(ledger, body)
  return {
    totalCount: entries.length,
    transactions: pageOf(entries, body).map(({ reference, at, description, amount, balance, category }) => ({
      transactionId: reference,
      tranDate: dayOf(at),
      tranType: amount < 0 ? 'D' : 'C',
      amount: Math.abs(amount),
      currency: ledger.currency,
      description,
      transDescription: description,
      runningBalance: balance,
      category,
    })),
  }
}
