import { randomUUID } from 'node:crypto'
import { remember } from './memory'
import type { Account, Card, Customer } from './model'
import { factsOfCard } from './products'
import { refuse } from './refusal'

/** What customers pay from, the same behind every listing of the bank. */

export const asSource = (account: Account) => ({
  accountNumber: account.number,
  accountNickName: account.nickname,
  accountType: account.product.code,
  accountDescription: account.product.name,
  availableBalance: account.balance,
  currency: account.currency,
  status: account.status,
})

const cardAsSource = (card: Card) => ({ ...factsOfCard(card), status: card.status })

type Wanted = { accounts?: (account: Account) => boolean; withCards?: boolean; withMetal?: boolean }

/** The accounts that fit and, where they may pay, the credit cards; the first active account in dirhams is suggested. */
export function sourcesOf(customer: Customer, { accounts: fits = () => true, withCards, withMetal }: Wanted = {}) {
  const held = withMetal ? customer.accountsWithMetal : customer.accounts
  const accounts = held.filter((account) => account.kind !== 'GOAL' && fits(account)).map(asSource)
  const cards = customer.cards.filter((card) => card.kind === 'CREDIT' && !card.primary && card.status === 'ACTIVE')
  return {
    accounts,
    cards: withCards ? cards.map(cardAsSource) : [],
    suggestedAccount: accounts.find(({ status, currency }) => status === 'ACTIVE' && currency === 'AED'),
  }
}

/** The account with this number, or the credit card with this `id`. */
export const sourceOf = (customer: Customer, number: string): Account | Card =>
  customer.cards.find(({ id, kind }) => id === number && kind === 'CREDIT') ?? customer.account(number)

export const isCard = (source: Account | Card): source is Card => 'limit' in source

/** What a court or the bank has stopped on an account: `freezeOf(account).debits = true`. */
export const freezeOf = remember((_account: Account | Card) => ({ debits: false, credits: false }))

const unusedNumbers = remember((_customer: Customer) => new Set<string>())

/** A number that serves one order, so that one which arrives twice is carried out once. */
export function newTransactionNumber(customer: Customer) {
  const number = `FTN-${randomUUID()}`
  unusedNumbers(customer).add(number)
  return number
}

/** Refuses a number that is not to be had any more. Call what it returns once the order has been taken. */
export function checkTransactionNumber(customer: Customer, number: string) {
  if (!unusedNumbers(customer).has(number)) refuse('TN-1104', 'This order was given before.')
  return () => void unusedNumbers(customer).delete(number)
}
