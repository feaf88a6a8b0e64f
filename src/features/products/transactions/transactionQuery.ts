import { type ProductKind, ProductType } from '@/core/components/products/productTypes'
import { finderOf, withPlainAmount } from '@/core/lists/search'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { bankDay, bankToday, type DateInput, readDate } from '@/core/utils/dates'
import type { ProductDetails, Transaction, TransactionFilter, TransactionsQuery } from '../shared/types'

/** The first and the last day, in the bank's format: 2026-06-15. */
export type Days = { from: string; to: string }
/** What a list of transactions covers. */
export type Period = Days & { search: string }

const A_PAGE = 50

/** The page size. Larger if a search or filter hides most transactions, or if many have to be refetched at once. */
export const pageSizeFor = (search: string, filter: TransactionFilter | undefined, enough: number) =>
  search.trim() || filter?.filterByValue || enough > A_PAGE ? 250 : A_PAGE

/** The last three months. */
export const usualPeriod = (today: string): Days => ({
  from: bankDay(readDate(today).subtract(3, 'month')),
  to: today,
})

/** The bank returns at most two years, and nothing from before the account was opened. */
export function earliestDay(opened: DateInput) {
  const kept = bankDay(readDate(bankToday()).subtract(2, 'year'))
  const first = bankDay(opened)
  return first > kept ? first : kept
}

/** The start of the next search, one year earlier. Undefined if everything has been searched. */
export function earlierStart(from: string, opened: DateInput) {
  const [earliest, wanted] = [earliestDay(opened), bankDay(readDate(from).subtract(1, 'year'))]
  if (from <= earliest) return undefined
  return wanted > earliest ? wanted : earliest
}

type Product = Partial<ProductDetails> & { accountNo?: string }

/** The product's fields for its statement request. Gold and silver are held in accounts. */
function productOf(type: ProductKind, product: Product, identifier: string) {
  if (type === ProductType.CreditCard)
    return { productType: type, cardNumber: identifier || product.encryptedCardNumber || '' }
  const accountNumber = identifier || product.accountNumber || product.loanAccNo || product.accountNo || ''
  const isMetal = type === ProductType.Gold || type === ProductType.Silver
  const branch = product.branch ?? product.branchId ?? ''
  return { productType: isMetal ? ('Current' as const) : type, accountNumber, branch }
}

/** The query for a product's transactions in a period, without the page number. */
export const daysQuery = (
  type: ProductKind,
  product: Product,
  identifier: string,
  { from, to }: Days,
): TransactionsQuery => ({ ...productOf(type, product, identifier), fromDate: from, toDate: to })

/**
 * The bank returns no total. After a full page there may be another one, unless the bank has only repeated the previous
 * page.
 */
export const mayHaveMore = (before: readonly Transaction[], page: readonly Transaction[], size: number) =>
  page.length === size && JSON.stringify(page) !== JSON.stringify(before.slice(-size))

/** Cards and accounts use different fields for the description. */
export const descriptionOf = ({ description, transDescription }: Transaction) => description || transDescription || ''

/** The day of a transaction, whose date may include a time. Plain dates aren't parsed, because lists are long. */
const dayOf = ({ tranDate }: Transaction) =>
  tranDate && !/^\d{4}-\d\d-\d\d$/.test(tranDate) ? bankDay(tranDate) : tranDate

/** A card's transactions may have no type. Then the sign decides: a payment to the card is negative. */
export const isCredit = ({ tranType, amount }: Transaction) => (tranType ? tranType === 'C' : Number(amount) < 0)

/** "+AED 500.00" for incoming money, "-AED 45.00" for outgoing money, whether or not the amount has a sign. */
export function signedAmount(transaction: Transaction, currency = ''): string {
  const size = String(transaction.amount ?? '').replace(/^[-+]/, '')
  const amount = getCurrencyFormattedString(size, transaction.currency || currency)
  return amount && `${isCredit(transaction) ? '+' : '-'}${amount}`
}

/** The transactions of a period that match the search by description, category or amount. */
export function narrowed(
  transactions: readonly Transaction[],
  { from, to, search }: Period,
  wordFor: (category?: string) => string,
): Transaction[] {
  const words = withPlainAmount(search)
  const isFound = finderOf(words)
  // Caches the result by category: lists are long, and categories few.
  const found = new Map<string | undefined, boolean>()
  const isFoundIn = (category?: string) => {
    if (!found.has(category)) found.set(category, isFound(wordFor(category)))
    return found.get(category)
  }
  return transactions.filter((one) => {
    const day = dayOf(one) ?? ''
    if (day < from || day > to) return false
    return (
      !words ||
      isFound(descriptionOf(one)) ||
      isFoundIn(one.category) ||
      Math.abs(Number(one.amount ?? 0))
        .toFixed(3)
        .startsWith(words)
    )
  })
}

/** Groups the transactions by day. New ones shift the pages while the customer scrolls, so duplicates are removed. */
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
  // The key keeps a day's position on the screen when others are added above it.
  return Array.from(days, ([key, data]) => ({ key, data }))
}
