/*
 * Lists a customer's monthly statements, builds one as a PDF and keeps the subscription to them.
 * The list is worked out from the bank's clock and not stored; the download takes the fields of a
 * listed entry and rebuilds that month from the transactions. The subscription handlers share one
 * holder per customer, `subscriptionOf`.
 */
import { Endpoints } from '../../src/core/network/endpoints'
import type { ResponseOf } from '../../src/core/state/requestState'
import type { fetchEStatment, Subscription } from '../../src/features/services/estatements/state'
import { answers, assumed, customers, refuse, remember } from '../answering'
import type { Account, Card, Customer } from '../bank/model'
import { dayOf } from '../bank/statement'
import { pdf } from '../media/pdf'

/** The monthly statements of the past year, as the bank sent them by email. */

const MONTHS = 12

/** The last days of the past months, newest first. */
function monthEnds(now: number): string[] {
  // Day 0 of a month is the last day of the month before, and `Date.UTC` carries negative months
  // into the previous year. On 2024-03-15, `back` 0 gives 2024-02-29 and `back` 3 gives
  // 2023-11-30.
  const today = new Date(now)
  return Array.from({ length: MONTHS }, (_, back) =>
    new Date(Date.UTC(today.getUTCFullYear(), today.getUTCMonth() - back, 0)).toISOString().slice(0, 10),
  )
}

/**
 * The list and the download both use this filter, so a card that isn't listed can't be found for a
 * download either.
 */
const creditCards = ({ cards }: Customer) => cards.filter(({ kind, primary }) => kind === 'CREDIT' && !primary)

answers.on('GET', Endpoints.FETCH_ESTATEMENT_ENDPOINT, [], ({ bank, customer }): ResponseOf<typeof fetchEStatment> => {
  const sent = (product: object) =>
    monthEnds(bank.clock()).map((day) => ({ ...product, generatedOn: day, sentOn: day, email: customer.facts.email }))
  return {
    consolidatedRelation: customer.accounts.length ? sent({ accountNumber: customer.facts.cif }) : [],
    creditCard: creditCards(customer).flatMap(({ number }) => sent({ creditCardNo: `**** ${number.slice(-4)}` })),
  }
})

const money = (amount: number) => amount.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 })

/** The transactions of the month that ended on this day. */
function statement(product: Account | Card, day: string): string[] {
  const month = day.slice(0, 7)
  const { transactions } = product
  const entries = transactions.filter(({ at }) => dayOf(at).startsWith(month)).reverse()
  // This relies on transactions being stored newest first: the first match before the month is the
  // latest earlier one, and the last element is the oldest. Comparing text works because
  // '2024-02-28' sorts before '2024-03', while '2024-03-01' sorts after it.
  const [earlier, oldest] = [transactions.find(({ at }) => dayOf(at) < month), transactions.at(-1)]
  // With no earlier transaction, the opening balance is worked back from the oldest one: a balance
  // of 700 after an amount of 500 gives 200. An account without transactions opens with its
  // current balance.
  const opening = earlier?.balance ?? (oldest ? oldest.balance - oldest.amount : product.balance)
  return [
    '',
    `${product.product.name} ${'limit' in product ? `**** ${product.number.slice(-4)}` : product.iban}`,
    '',
    `Opening balance   ${product.currency} ${money(opening)}`,
    ...entries.map(
      ({ at, description, amount, balance }) => `${dayOf(at)}   ${description}   ${money(amount)}   ${money(balance)}`,
    ),
    `Closing balance   ${product.currency} ${money(entries.at(-1)?.balance ?? opening)}`,
  ]
}

/** The document is sent as Base64 text. */
answers.on('POST', Endpoints.DOWNLOAD_ESTATEMENT_ENDPOINT, [], ({ customer, body }): string => {
  body.assumed('generatedOn', 'sentOn', 'email', 'accountNumber?', 'creditCardNo?')
  // The list masks card numbers as `**** 1234`, so only the last four digits can identify the
  // card. If none was sent, `card` is falsy and the account number decides.
  const digits = body.text('creditCardNo', '').slice(-4)
  const card = digits && creditCards(customer).find(({ number }) => number.endsWith(digits))
  const number = body.text('accountNumber', '')
  // the customer's number stands for all accounts
  const products = card ? [card] : number === customer.facts.cif ? customer.accounts : [customer.account(number)]
  const day = body.text('generatedOn')
  const lines = products.flatMap((product) => statement(product, day))
  return pdf(`Statement ${day.slice(0, 7)}`, [customer.facts.name, ...lines]).toString('base64')
})

export const subscriptionOf = remember((_customer: Customer): { current?: Subscription } => ({}))

customers.give('sara', 'Gets e-statements.', (customer) => {
  subscriptionOf(customer).current = { frequency: 'MONTHLY' }
})

answers.on('GET', Endpoints.FETCH_ESTATEMENT_SUBSCRIPTION_DETAILS, [], ({ customer }): Subscription => {
  const { current } = subscriptionOf(customer)
  // The email is read from the customer's facts each time, so the stored subscription doesn't hold
  // a copy.
  return current ? assumed({ ...current, email: customer.facts.email }) : {}
})

answers.on('POST', Endpoints.SEND_ESTATEMENT_SUBSCRIPTION_DATA, [], ({ customer, body, confirm }): void => {
  body.assumed('frequency', 'secondaryEmail?', 'otp', 'challengeToken')
  // Comes before the change, so the old subscription stays if this throws.
  confirm()
  const frequency = body.text('frequency')
  if (!['MONTHLY', 'QUARTERLY'].includes(frequency)) refuse('INVALID_REQUEST', 'Statements are not sent so often.')
  subscriptionOf(customer).current = { frequency, secondaryEmail: body.text('secondaryEmail', '') }
})

answers.on('POST', Endpoints.SEND_UNSUBSCRIPTION_REQUEST, [], ({ customer, body, confirm }): void => {
  body.only('otp', 'challengeToken')
  confirm()
  // Only the content is cleared; the details are then answered with an empty object.
  subscriptionOf(customer).current = undefined
})
