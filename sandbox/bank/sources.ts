import { randomUUID } from 'node:crypto'
import { remember } from './memory'
import type { Account, Card, Customer } from './model'
import { factsOfCard } from './products'
import { refuse } from './refusal'

/** The accounts and cards that customers pay from, shared by all endpoints that list them. */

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

/**
 * The matching accounts, with the credit cards if they are accepted. The first active account in dirhams is suggested.
 */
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

/** Blocks set on an account by a court or the bank: `freezeOf(account).debits = true`. */
export const freezeOf = remember((_account: Account | Card) => ({ debits: false, credits: false }))

const unusedNumbers = remember((_customer: Customer) => new Set<string>())

/** A number for a single order, so that one that arrives twice is carried out once. */
export function newTransactionNumber(customer: Customer) {
  const number = `FTN-${randomUUID()}`
  unusedNumbers(customer).add(number)
  return number
}

/**
 * Refuses a number that was used before. Returns a function that marks it as used, to be called once the order is
 * accepted.
 */
export function checkTransactionNumber(customer: Customer, number: string) {
  if (!unusedNumbers(customer).has(number)) refuse('TN-1104', 'This order was given before.')
  return () => void unusedNumbers(customer).delete(number)
}
