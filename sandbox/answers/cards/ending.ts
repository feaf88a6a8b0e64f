/*
 * Handles the ways to reduce or end what a customer has on a card. Each request goes through
 * primaryCardIn, so only an active primary credit card is accepted, and each change has an enquiry
 * that supplies its figures or choices. Limits and debts are judged together with the
 * supplementary cards, by means of owedOn and withSupplementary.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { Reason } from '../../../src/features/cards/blocking/state'
import type { CancellationInquiry, PayProtectInquiry } from '../../../src/features/cards/cancellation/state'
import type { LimitRange } from '../../../src/features/cards/limitDecrease/state'
import { answers, assumed, refuse, type Unread } from '../../answering'
import type { Card, Customer } from '../../bank/model'
import { cents } from '../../bank/numbers'
import { owedOn, payProtectOf, primaryCardIn, withSupplementary } from './holding'

/** Lowering a card's limit, and cancelling a card or its Pay Protect. */

const lowestLimit = (customer: Customer, card: Card) => Math.max(2000, Math.ceil(owedOn(customer, card) / 100) * 100)

// The lowest limit is the joint debt rounded up to a full hundred, but at least 2,000: 4,230 owed
// gives 4,300, and no debt gives 2,000. The change handler applies the same bound.
answers.on('POST', Endpoints.CARD_LIMIT_MANAGEMENT_DECREASE_LIMIT_ENQUIRY_ENDPOINT, [], (request): LimitRange => {
  const card = primaryCardIn(request)
  return assumed({ currentLimit: card.limit, minimumLimit: lowestLimit(request.customer, card) })
})

answers.on('POST', Endpoints.CARD_LIMIT_MANAGEMENT_DECREASE_LIMIT_CHANGE_ENDPOINT, [], (request): Unread => {
  request.body.assumed('cardNumber', 'newLimit')
  const card = primaryCardIn(request)
  const newLimit = request.body.number('newLimit')
  if (newLimit >= card.limit || newLimit < lowestLimit(request.customer, card))
    refuse('CM-4003', 'The limit cannot be set to this.')
  // A supplementary card that already has a lower limit keeps it.
  for (const one of withSupplementary(request.customer, card)) one.limit = Math.min(one.limit, newLimit)
  return assumed({ newLimit })
})

/**
 * Ids start at 1, and the cancellation accepts only these as its reasonCode.
 */
const reasons = ['fees', 'unused', 'otherCard', 'leaving', 'other'].map((label, at): Reason => ({ id: at + 1, label }))

answers.on(
  'POST',
  Endpoints.CARD_CANCELLATION_INQUERY_ENDPOINT,
  [],
  (request): CancellationInquiry =>
    assumed({ outstandingBalance: owedOn(request.customer, primaryCardIn(request)), reasons }),
)

/** A credit balance is paid back to the customer's first account. */
answers.on('POST', Endpoints.CARD_CANCELLATION_ENDPOINT, [], (request): void => {
  const { customer, body } = request
  body.only('cardNumber', 'reasonCode')
  const card = primaryCardIn(request)
  if (!reasons.some(({ id }) => id === body.number('reasonCode'))) refuse('INVALID_REQUEST', 'There is no such reason.')
  if (owedOn(customer, card) > 0) refuse('CM-4008', 'Something is still owed.')
  const ending = withSupplementary(customer, card)
  // Credit on one card is set off against debt on another: balances of 300 and -100 refund 200.
  // The sum has to be taken before the loop, which posts the opposite of each balance.
  const amount = cents(ending.reduce((sum, { balance }) => sum + balance, 0))
  if (amount) customer.accounts[0]?.post({ description: `Refund from card ${card.number.slice(-4)}`, amount })
  for (const one of ending) {
    if (one.balance) one.post({ description: 'Card cancelled', amount: -one.balance })
    customer.close('cards', one)
  }
})

answers.on(
  'POST',
  Endpoints.PAYPROTECT_CANCELLATION_INQUERY_ENDPOINT,
  [],
  (request): PayProtectInquiry => assumed(payProtectOf(primaryCardIn(request))),
)

answers.on('POST', Endpoints.PAYPROTECT_CANCELLATION_ENDPOINT, [], (request): void => {
  request.body.assumed('cardNumber')
  const cover = payProtectOf(primaryCardIn(request))
  if (!cover.subscribed) refuse('CM-4009', 'This card has no Pay Protect.')
  // The object is kept for the card, so the enquiry reports the change and a second cancellation
  // is refused.
  cover.subscribed = false
})
