import { Endpoints } from '../../src/core/network/endpoints'
import { answers, type Unread } from '../answering'
import type { Account, Card, Customer } from '../bank/model'
import { dayOf } from '../bank/statement'
import { pdf } from '../media/pdf'

/** The statements of the past year, a month each, as the bank sent them by e-mail. */

const MONTHS = 12

/** The last days of the months that are over, newest first. */
function monthEnds(now: number): string[] {
  const today = new Date(now)
  return Array.from({ length: MONTHS }, (_, back) =>
    new Date(Date.UTC(today.getUTCFullYear(), today.getUTCMonth() - back, 0)).toISOString().slice(0, 10),
  )
}

const creditCards = ({ cards }: Customer) => cards.filter(({ kind, primary }) => kind === 'CREDIT' && !primary)

answers.on('GET', Endpoints.FETCH_ESTATEMENT_ENDPOINT, [], ({ bank, customer }): Unread => {
  const sent = (product: object) =>
    monthEnds(bank.clock()).map((day) => ({ ...product, generatedOn: day, sentOn: day, email: customer.facts.email }))
  return {
    consolidatedRelation: customer.accounts.flatMap(({ number }) => sent({ accountNumber: number })),
    creditCard: creditCards(customer).flatMap(({ number }) => sent({ creditCardNo: `**** ${number.slice(-4)}` })),
  }
})

const money = (amount: number) => amount.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 })

/** The month that ended on this day, entry by entry. */
function statement(customer: Customer, product: Account | Card, day: string): Buffer {
  const month = day.slice(0, 7)
  const { transactions } = product
  const entries = transactions.filter(({ at }) => dayOf(at).startsWith(month)).reverse()
  const [earlier, oldest] = [transactions.find(({ at }) => dayOf(at) < month), transactions.at(-1)]
  const opening = earlier?.balance ?? (oldest ? oldest.balance - oldest.amount : product.balance)
  return pdf(`Statement ${month}`, [
    customer.facts.name,
    `${product.product.name} ${'limit' in product ? `**** ${product.number.slice(-4)}` : product.iban}`,
    '',
    `Opening balance   ${product.currency} ${money(opening)}`,
    ...entries.map(
      ({ at, description, amount, balance }) => `${dayOf(at)}   ${description}   ${money(amount)}   ${money(balance)}`,
    ),
    `Closing balance   ${product.currency} ${money(entries.at(-1)?.balance ?? opening)}`,
  ])
}

/** The document travels as text, in Base64. */
answers.on('POST', Endpoints.DOWNLOAD_ESTATEMENT_ENDPOINT, [], ({ customer, body }): string => {
  const digits = body.text('creditCardNo', '').slice(-4)
  const card = digits && creditCards(customer).find(({ number }) => number.endsWith(digits))
  const product = card || customer.account(body.text('accountNumber'))
  return statement(customer, product, body.text('generatedOn')).toString('base64')
})
