import type { ReactNode } from 'react'
import type { Translate } from '@/core/i18n/textKeys'
import { type Amount, customToFixed, decimalsOf, getCurrencyFormattedString, sumAmounts } from '@/core/utils/amounts'
import { getColonFormattedString } from '@/core/utils/texts'
import './texts'

export type ReviewRow = {
  label: string
  /** A row without one is left out. */
  value?: string | number | null
  /** A smaller line under the value. */
  note?: string
  /** Replaces `note` on the receipt. */
  receiptNote?: string
  /** For the total, or anything else that the customer must not miss. */
  strong?: boolean
  /** A status that is good news, in green. */
  positive?: boolean
  onEdit?: () => void
}
export type ReviewRows = readonly (ReviewRow | false | null | undefined | '')[]

/** The payer or the payee. `describeSource` returns one for an account or card. */
export type Party = { name?: string; identifier?: string; label?: string; icon?: ReactNode }

/** An order as it is shown to the customer, first on the review and then on the result. */
export type Summary = {
  amount?: Amount
  currency?: string
  /** Above the amount: "You send". */
  caption?: string
  from?: Party
  to?: Party
  rows?: ReviewRows
  /** Shown above the rows of the receipt. */
  notice?: string | false
}

type Notes = Pick<ReviewRow, 'note' | 'receiptNote'>

/**
 * The notes of an amount that depends on the exchange rate until it is booked. With `isOwn` it is booked on one of the
 * customer's accounts, so their statement shows it.
 */
export const indicative = (t: Translate, isOwn = true): Notes => ({
  note: t('journey.price.indicative'),
  receiptNote: t(isOwn ? 'journey.price.onStatement' : 'journey.price.approximate'),
})

export const shownRows = (rows: ReviewRows = []) =>
  rows.filter((row): row is ReviewRow => Boolean(row && (row.value ?? '') !== ''))

/** The costs of an order and their total, which is the sum of the rounded rows. */
export const costRows = (
  currency: string,
  costs: { label: string; amount: Amount }[],
  total: string,
  notes?: Notes,
): ReviewRow[] => [
  ...costs.map(({ label, amount }) => ({ label, value: getCurrencyFormattedString(amount, currency) })),
  {
    label: total,
    ...notes,
    value: getCurrencyFormattedString(
      sumAmounts(costs.map(({ amount }) => customToFixed(amount, decimalsOf(currency)))),
      currency,
    ),
    strong: true,
  },
]

export const rowsAsText = (rows: ReviewRows) =>
  shownRows(rows)
    .map(({ label, value }) => getColonFormattedString(label, String(value)))
    .join('')
