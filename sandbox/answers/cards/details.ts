/*
 * Answers what the app shows about one credit card, and lets a purchase be split into instalments.
 * The details combine the card's own fields with derived facts and the autopay account, and
 * actionsOf chooses the actions by the card's state. The transaction list, the plan enquiry and
 * the booking share splitPurchases, a set of references for each card: the booking adds to it, and
 * the other two read it to mark a purchase as split or to stop offering plans for it. Both of them
 * also ask canBeSplit whether the purchase qualifies.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import { ActionKeys } from '../../../src/core/session/actionKeys'
import type { EppEnquiryAnswer } from '../../../src/features/products/instalments/state'
import type { CardDetails, TransactionsPage } from '../../../src/features/products/shared/types'
import { answers, assumed, refuse, remember, whole, type Whole } from '../../answering'
import type { Ledger, Transaction } from '../../bank/ledger'
import type { Card, Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { factsOfCard, leftOn } from '../../bank/products'
import { dayOf, entriesOf, pageOf } from '../../bank/statement'
import { autopayOf } from './holding'

/** The details of one credit card: the available actions, its transactions, and purchases repaid in instalments. */

/** The actions available for a card; an inactive card can still be viewed. */
function actionsOf({ status, primary, autoPay }: Card) {
  // The order of the checks matters. A supplementary card, whose primary field holds the id of its
  // main card, can still be activated because the inactive statuses are tested first. Once active,
  // it keeps only these three actions.
  const always = [ActionKeys.CARD_DETAILS, ActionKeys.CARD_CONTROL, ActionKeys.MANAGE_ESTATEMENT]
  if (status === 'CLOSED') return []
  if (status === 'INACTIVE' || status === 'DIGITAL') return [...always, ActionKeys.ACTIVATE_CARD]
  if (status !== 'ACTIVE' || primary) return always
  return [
    ...always,
    ActionKeys.INSTANT_CASH,
    ActionKeys.CASHBACK_REDEMPTION,
    ActionKeys.SMILES,
    ActionKeys.CARD_DECREASE_LIMIT,
    ActionKeys.CARD_CANCELLATION,
    ActionKeys.PAY_PROTECT_CANCELLATION,
    ActionKeys.CARD_SUPPLEMENTARY_APPLY,
    autoPay ? ActionKeys.EDIT_AUTOPAY_SETTINGS : ActionKeys.REGISTER_FOR_AUTOPAY,
  ]
}

/** Includes cancelled cards, as one may still be open in the app. */
const cardOrCancelled = (customer: Customer, id: string) =>
  customer.closed.cards.find((card) => card.id === id) ?? customer.card(id)

answers.on('GET', Endpoints.CARD_DETAILS_ENDPOINT, ['ccNumber'], ({ bank, customer, params }): CardDetails => {
  const card = cardOrCancelled(customer, params.ccNumber)
  // Debt is a negative balance, so a card with credit on it reports a negative amount here.
  const owed = -card.balance
  const left = leftOn(card)
  const today = new Date(bank.clock())
  // The first entry with a positive amount counts as the last payment, which relies on the newest
  // entries coming first. Without such an entry, both payment fields are undefined.
  const payment = card.transactions.find(({ amount }) => amount > 0)
  const { cardNo, cardType, cardStatus, currency, shortCode, assetCode, cashLimit, totalCreditLimit } =
    factsOfCard(card)
  // Available cash is bounded twice: with a cash limit of 9,000 and 5,000 of credit left, it is
  // 5,000.
  return {
    cardNo,
    cardType,
    cardStatus,
    currency,
    shortCode,
    assetCode,
    cashLimit,
    totalCreditLimit,
    outstandingBalance: owed,
    utilisedLimit: owed,
    totalAvailableLimit: left,
    availableCashLimit: Math.min(cashLimit, left),
    totalPaymentDue: owed,
    minimumPaymentDue: card.minimumDue,
    paymentDueDate: dayOf(card.due),
    lastBillingDate: dayOf(Date.UTC(today.getUTCFullYear(), today.getUTCMonth(), today.getUTCDate() > 8 ? 8 : -22)),
    lastPaymentDate: payment && dayOf(payment.at),
    lastPaymentAmount: payment?.amount,
    autoRecoveryOption: card.autoPay ?? '',
    recoveryAccount: card.autoPay ? autopayOf(card).account?.number : '',
    actionList: actionsOf(card),
  }
})

/** Smaller purchases can't be split. */
const LEAST = 500

/**
 * Purchases have negative amounts, so -500 qualifies and -499 doesn't, and payments to the card
 * fail the same test. A purchase stops qualifying once it is 45 days old.
 */
const canBeSplit = ({ status, primary }: Card, { amount, at, category }: Transaction, now: number) =>
  status === 'ACTIVE' &&
  !primary &&
  !['TRANSFER', 'BILLS'].includes(category) &&
  amount <= -LEAST &&
  now - at < 45 * DAY

/** The references of purchases that are repaid in instalments. A card with a longer history has one already. */
const splitPurchases = remember((card: Ledger) => {
  // Passes over the first 30 entries and takes the first later one of at least 1,000. With a
  // shorter history the set starts empty.
  const earlier = card.transactions.slice(30).find(({ amount }) => amount <= -2 * LEAST)
  return new Set(earlier ? [earlier.reference] : [])
})

// Both methods get the same handler, which takes the card from the parameters and hands the body
// on to choose the entries and the page.
for (const method of ['GET', 'POST'] as const)
  answers.on(
    method,
    Endpoints.CARD_TRANSACTIONS_ENDPOINT,
    ['ccNumber'],
    ({ bank, customer, params, body }): TransactionsPage => {
      const card = cardOrCancelled(customer, params.ccNumber)
      const split = splitPurchases(card)
      return {
        transactions: pageOf(entriesOf(card, body), body).map((one) => {
          // The two flags below exclude each other: a purchase that is already split isn't
          // eligible again.
          const isEpp = split.has(one.reference)
          return {
            transactionId: one.reference,
            tranDate: dayOf(one.at),
            transDescription: one.description,
            // Payments to the card reduce the outstanding balance.
            ...assumed({ amount: -one.amount, category: one.category }),
            ...assumed({ isEpp, isEppEligible: !isEpp && canBeSplit(card, one, bank.clock()) }),
          }
        }),
      }
    },
  )

const purchasePlans = [
  { maxInstallmentsNumber: 3, interestRate: 0, feeFlatAmount: '0', feeRate: '1' },
  { maxInstallmentsNumber: 6, interestRate: 0.49, feeFlatAmount: '0', feeRate: '1' },
  { maxInstallmentsNumber: 12, interestRate: 0.69, feeFlatAmount: '0', feeRate: '1' },
  { maxInstallmentsNumber: 24, interestRate: 0.79, feeFlatAmount: '0', feeRate: '1.5' },
]

/**
 * The app sends back the reference that the transaction list gave it as transactionId.
 */
function purchaseOf(customer: Customer, cardId: string, reference: string) {
  const card = customer.card(cardId)
  const purchase = card.transactions.find((one) => one.reference === reference)
  return { card, purchase: purchase ?? refuse('INVALID_REQUEST', 'This purchase is not on your card.') }
}

answers.on(
  'POST',
  Endpoints.CARD_MAINTAINENCE_EPP_ENQUIRY_ENDPOINT,
  [],
  ({ bank, customer, body }): Whole<EppEnquiryAnswer> => {
    const { card, purchase } = purchaseOf(customer, body.text('cardNumber'), body.text('transactionId'))
    // An unsuitable purchase isn't refused; the answer is a failure with an empty list of plans.
    // For a suitable one, the 24-month plan is included from 2,000 upwards, which is four times
    // LEAST.
    const isPossible = canBeSplit(card, purchase, bank.clock()) && !splitPurchases(card).has(purchase.reference)
    // The longest plan is only available for larger purchases.
    const offered = purchasePlans.filter((plan) => plan.maxInstallmentsNumber < 24 || purchase.amount <= -4 * LEAST)
    return whole({ status: isPossible ? 'success' : 'failure', data: { installmentPlans: isPossible ? offered : [] } })
  },
)

answers.on('POST', Endpoints.CARD_MAINTAINENCE_EPP_BOOKING_ENDPOINT, [], ({ customer, body }): void => {
  body.assumed('cardNumber', 'transactionId', 'amount', 'installments', 'interestRate')
  const { card, purchase } = purchaseOf(customer, body.text('cardNumber'), body.text('transactionId'))
  const [months, rate] = [body.number('installments'), body.number('interestRate')]
  // Term and rate must belong to the same plan, so 12 months at the zero rate of the 3-month plan
  // is refused.
  if (!purchasePlans.some((plan) => plan.maxInstallmentsNumber === months && plan.interestRate === rate))
    return refuse('INVALID_REQUEST', 'There is no such plan.')
  // Booking only records the reference; this handler posts nothing to the card. As the references
  // form a set, adding one again changes nothing.
  splitPurchases(card).add(purchase.reference)
})
