import { toLatinDigits } from '@/core/components/forms/textFormats'
import { type ProductKind, ProductType } from '@/core/components/products/productTypes'
import { searchItems } from '@/core/lists/search'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { bankDay, bankToday, type DateInput, readDate } from '@/core/utils/dates'
import type { ProductDetails, Transaction, TransactionFilter, TransactionsQuery } from '../shared/types'

/** The first and the last day, as the bank writes them: 2026-06-15. */
export type Days = { from: string; to: string }
/** What a list of transactions covers. */
export type Period = Days & { search: string }

const A_PAGE = 50

/** How many entries the bank sends at a time: more while a search or a filter leaves few, or so many are to be had again. */
export const pageSizeFor = (search: string, filter: TransactionFilter | undefined, enough: number) =>
  search.trim() || filter?.filterByValue || enough > A_PAGE ? 250 : A_PAGE

/** The last three months. */
export const usualPeriod = (today: string): Days => ({
  from: bankDay(readDate(today).subtract(3, 'month')),
  to: today,
})

/** The bank keeps two years at hand, and nothing from before the account was opened. */
export function earliestDay(opened: DateInput) {
  const kept = bankDay(readDate(bankToday()).subtract(2, 'year'))
  const first = bankDay(opened)
  return first > kept ? first : kept
}

/** From when to look next for what a period doesn't hold: a year further back; nothing once all has been looked through. */
export function earlierStart(from: string, opened: DateInput) {
  const [earliest, wanted] = [earliestDay(opened), bankDay(readDate(from).subtract(1, 'year'))]
  if (from <= earliest) return undefined
  return wanted > earliest ? wanted : earliest
}

type Product = Partial<ProductDetails> & { accountNo?: string }

/** Names the product as its statement's operation wants it. Gold and silver are kept in accounts. */
function productOf(type: ProductKind, product: Product, identifier: string) {
  if (type === ProductType.CreditCard)
    return { productType: type, cardNumber: identifier || product.encryptedCardNumber || '' }
  const accountNumber = identifier || product.accountNumber || product.loanAccNo || product.accountNo || ''
  const isMetal = type === ProductType.Gold || type === ProductType.Silver
  const branch = product.branch ?? product.branchId ?? ''
  return { productType: isMetal ? ('Current' as const) : type, accountNumber, branch }
}

/** The words to look for; an amount is found as it is shown and copied too, and in the digits of an Arabic keyboard. */
function wordsOf(search: string) {
  const words = toLatinDigits(search)
    .replace(/[\u2066-\u2069]/g, '')
    .trim()
  const amount = /^[-+]?(?:[A-Z]{3}\s)?(\d[\d,٬]*[.٫]?\d*)$/.exec(words)?.[1]
  return amount ? amount.replace(/[,٬]/g, '').replace('٫', '.') : words
}

/** The query for a product's entries from some days, without their page. */
export const daysQuery = (
  type: ProductKind,
  product: Product,
  identifier: string,
  { from, to }: Days,
): TransactionsQuery => ({ ...productOf(type, product, identifier), fromDate: from, toDate: to })

/**
 * The bank doesn't say how many entries there are: after a full page there may be another, unless it only brought the one
 * before it again.
 */
export const mayHaveMore = (before: readonly Transaction[], page: readonly Transaction[], size: number) =>
  page.length === size && JSON.stringify(page) !== JSON.stringify(before.slice(-size))

/** An entry's text: a card's purchases and an account's entries have it under different names. */
export const descriptionOf = ({ description, transDescription }: Transaction) => description || transDescription || ''

/** The day of an entry, also of one that carries a time. Lists are long: a plain day isn't parsed. */
const dayOf = ({ tranDate }: Transaction) =>
  tranDate && !/^\d{4}-\d\d-\d\d$/.test(tranDate) ? bankDay(tranDate) : tranDate

/** A card's entries may have no type: then the sign tells, as what was paid to the card lessens what is owed. */
export const isCredit = ({ tranType, amount }: Transaction) => (tranType ? tranType === 'C' : Number(amount) < 0)

/** "+AED 500.00" for money that came in, "-AED 45.00" for money that went out, whether or not the amount has a sign. */
export function signedAmount(transaction: Transaction, currency = ''): string {
  const size = String(transaction.amount ?? '').replace(/^[-+]/, '')
  const amount = getCurrencyFormattedString(size, transaction.currency || currency)
  return amount && `${isCredit(transaction) ? '+' : '-'}${amount}`
}

/** The entries of a period that hold the words searched for, in their text, in the word under it or in their amount. */
export function narrowed(
  transactions: readonly Transaction[],
  { from, to, search }: Period,
  wordFor: (category?: string) => string,
): Transaction[] {
  const words = wordsOf(search).toLowerCase()
  // Lists are long, and categories few.
  const found = new Map<string | undefined, boolean>()
  const isFoundIn = (category?: string) => {
    if (!found.has(category)) found.set(category, searchItems([wordFor(category)], words, (word) => [word]).length > 0)
    return found.get(category)
  }
  return transactions.filter((one) => {
    const day = dayOf(one) ?? ''
    if (day < from || day > to) return false
    return (
      !words ||
      descriptionOf(one).toLowerCase().includes(words) ||
      isFoundIn(one.category) ||
      Math.abs(Number(one.amount ?? 0))
        .toFixed(3)
        .startsWith(words)
    )
  })
}

/**
 * The entries in sections, a day each. What is booked while the customer reads on pushes entries into the next page, where
 * they come a second time.
 */
export function byDay(entries: readonly Transaction[]) {
  const days = new Map<string, Transaction[]>()
  const known = new Set<string>()
  for (const entry of entries) {
    const { transactionId, tranType, amount, runningBalance } = entry
    const mark = [transactionId, tranType, amount, runningBalance].join()
    if (transactionId && known.has(mark)) continue
    known.add(mark)
    const day = dayOf(entry) ?? ''
    const others = days.get(day)
    if (others) others.push(entry)
    else days.set(day, [entry])
  }
  // By its key a day stays in its place on the screen when others come above it.
  return Array.from(days, ([key, data]) => ({ key, data }))
}
