/*
 * Keeps state for each card and customer beside the bank's own model, and holds card checks that
 * several handlers share. Callers change the objects made with remember in place, and later calls
 * for the same card see those changes.
 */
import { type CustomerRequest, refuse, remember } from '../../answering'
import type { Account, Card, Customer } from '../../bank/model'
import { cents, randomFrom } from '../../bank/numbers'
import { cardProducts } from '../../bank/products'

/** Data that the bank stores about a card in addition to the card itself. */

export const pinOf = remember((_card: Card) => ({ pin: '' }))
export const autopayOf = remember((_card: Card): { account?: Account } => ({}))
/**
 * This only gives the starting value; a cancellation later overwrites it.
 */
export const payProtectOf = remember((card: Card) => ({
  subscribed: card.product === cardProducts.pearl && !card.primary && card.transactions.length > 0,
}))
export const cashbackOf = remember((card: Card) => ({
  amount:
    card.kind === 'CREDIT' && !card.primary && card.transactions.length ? randomFrom(card.id).amount(120, 480) : 0,
}))

type Deal = { type: string; amount: number; tenure: number; total: number; booked: number }
export const dealsOf = remember((_card: Card): Deal[] => [])

export const withSupplementary = (customer: Customer, card: Card) => [
  card,
  ...customer.cards.filter(({ primary }) => primary === card.id),
]

/**
 * Balances are added before the sign is turned, so 500 on one card and -200 on another leave
 * nothing owed.
 */
export const owedOn = (customer: Customer, card: Card) =>
  Math.max(0, cents(-withSupplementary(customer, card).reduce((sum, { balance }) => sum + balance, 0)))

/** The active primary credit card that a request names. */
export function primaryCardIn({ customer, body }: CustomerRequest) {
  const card = customer.card(body.text('cardNumber'))
  return card.kind === 'CREDIT' && !card.primary && card.status === 'ACTIVE'
    ? card
    : refuse('CM-4001', 'This needs an active primary credit card.')
}

/** Payments to a card reduce its minimum due. */
export function countPayment(card: Card, amount: number) {
  // Paying 500 against a minimum of 300 gives 0, not -200.
  card.minimumDue = Math.max(0, cents(card.minimumDue - amount))
}

const references = remember((_customer: Customer) => ({ count: 0 }))
/**
 * The count rises before it is used, so a customer's first reference ends in 001.
 */
export const newReference = (customer: Customer) =>
  `CC${customer.facts.cif}${String(++references(customer).count).padStart(3, '0')}`
