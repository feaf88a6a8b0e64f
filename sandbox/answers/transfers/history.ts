/*
 * Turns the booked orders of a customer into the lists, details and receipts that the app shows,
 * and passes cancellations and new schedules on to the book. `transactionOf` builds the common
 * part of an order, `detailsOf` extends it, and the receipt is written from the result of
 * `detailsOf`, so the three agree. Status is worked out from the bank's clock on each request, so
 * the same order can read differently later without being changed. Orders are looked up among
 * those of the requesting customer.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { Details, RecentDetails, Transaction } from '../../../src/features/transfers/sendMoney/history/types'
import {
  PAY_LATER,
  PAY_NOW,
  STANDING_INSTRUCTION,
  type TransferSource,
} from '../../../src/features/transfers/shared/vocabulary'
import { answers, assumed, type CustomerRequest, refuse } from '../../answering'
import { dayOf } from '../../bank/limits'
import type { Customer } from '../../bank/model'
import { factsOfCard } from '../../bank/products'
import { asSource, isCard } from '../../bank/sources'
import { pdf } from '../../media/pdf'
import { beneficiariesOf, recordOf } from '../beneficiaries/list'
import { cancel, numbersOf, type Order, orderOf, ordersOf, reschedule } from './book'
import { scheduleOf } from './initiate'
import { arrivalOf, timeOf, trackerOf } from './tracker'

/** The transfers in Send money: lists, details, receipts, and changes to scheduled orders. */

function statusOf(order: Order, now: number): string {
  const arrival = arrivalOf(order)
  // An order with a known arrival time ignores its stored status: it is processing until that
  // moment and completed from that moment on. Only orders without an arrival time fall through to
  // the stored status.
  if (arrival !== undefined) return arrival <= now ? 'COMPLETED' : 'PROCESSING'
  return order.status
}

const sourceOf = ({ source }: Order): TransferSource => (isCard(source) ? factsOfCard(source) : asSource(source))
/**
 * Turns the year-month-day text of `dayOf` round into day/month/year.
 */
const writtenDay = (moment: number) => dayOf(moment).split('-').reverse().join('/')

function scheduleIn({ orderType: type, schedule }: Order) {
  if (!schedule) return undefined
  // A schedule without an end gets its start as its end. The end is only sent for a repeating
  // order; one without a frequency is reduced to a single transfer date.
  const { starts, ends = starts, frequency } = schedule
  return frequency
    ? { type, frequency, startDate: dayOf(starts), endDate: dayOf(ends) }
    : { type, transferDate: dayOf(starts) }
}

/**
 * The payee's full name comes first, then the nickname, then the product name of the customer's
 * own account. The date shown is the next run if there is one, then the start of the schedule, and
 * only then the moment of booking, so a scheduled order shows when it will be paid rather than
 * when it was entered.
 */
const transactionOf = (order: Order, now: number): Transaction => ({
  transactionReferenceNo: numbersOf(order).order,
  trxRefNo: order.reference,
  orderType: order.kind === 'QRT' ? 'QR' : 'FT',
  status: statusOf(order, now),
  beneficiaryName: order.beneficiary?.fullName ?? order.beneficiary?.nickname ?? order.ownAccount?.product.name,
  amount: order.amount,
  transactionCurrency: order.currency,
  transactionDateString: writtenDay(order.nextRun ?? order.schedule?.starts ?? order.at),
  ...assumed({ ownAccount: order.ownAccount && asSource(order.ownAccount), schedule: scheduleIn(order) }),
})

/**
 * Maps the list name in the path to the order type it shows.
 */
const lists: Record<string, string> = { processed: PAY_NOW, 'pay-later': PAY_LATER, standing: STANDING_INSTRUCTION }

answers.on(
  'GET',
  `${Endpoints.TRANSACTION_DETAILS_LIST}/listKind`,
  ['listKind'],
  ({ bank, customer, params, query }): Transaction[] => {
    const type = lists[params.listKind] ?? refuse('INVALID_REQUEST', 'There is no such list.')
    // Only the first ten characters, the day, are kept. Days in year-month-day form sort correctly
    // as text, and the default end `9999` sorts after them, so a missing end date leaves the
    // period open.
    const [from = '', to = '9999'] = [query.fromDate, query.toDate].map((moment) => moment?.slice(0, 10))
    // An order matches if its span overlaps the period, not only if it starts within it. A
    // standing order from January to June is therefore listed for March: it starts before the end
    // of March and ends after the beginning. Without a schedule, both ends of the span are the
    // moment of booking.
    const isInPeriod = ({ at, schedule }: Order) =>
      dayOf(schedule?.starts ?? at) <= to && dayOf(schedule?.ends ?? schedule?.starts ?? at) >= from
    return ordersOf(customer)
      .filter((order) => order.orderType === type && isInPeriod(order))
      .map((order) => transactionOf(order, bank.clock()))
  },
)

// Lists the single payments made under one standing order. `runOf` points from each payment to its
// standing order, whose order number is compared with the one in the path; `orderType` plays no
// part.
answers.on('GET', Endpoints.SI_TRANSACTION_LIST, ['refNum', 'orderType'], ({ bank, customer, params }): Transaction[] =>
  ordersOf(customer)
    .filter(({ runOf }) => runOf && numbersOf(runOf).order === params.refNum)
    .map((order) => transactionOf(order, bank.clock())),
)

function detailsOf({ bank, customer, params }: CustomerRequest<'transRefNo'>): Details {
  // The app also requests the receipt right after a transfer, by the number from that response.
  const order = orderOf(customer, params.transRefNo, 'order', 'reference', 'quickRemit')
  const { quote, beneficiary, kind } = order
  // Rate, charges and debited amount are shown only when money has been taken. A scheduled or
  // rejected order has a quote too, but showing its figures would suggest a payment that was not
  // made.
  const hasMoved = !order.schedule && order.status !== 'REJECTED'
  return {
    ...transactionOf(order, bank.clock()),
    txnRefNo: order.reference,
    tracker: trackerOf(order, bank.clock()),
    ...assumed({
      ...(hasMoved && { exchangeRate: quote.rate, charges: quote.charge, debitAmount: quote.debit }),
      source: sourceOf(order),
      beneficiaryAccount: beneficiary?.accountNumber ?? order.ownAccount?.number,
      beneficiaryBank: beneficiary?.bankName,
      purpose: order.purpose,
      chargeBearer: kind === 'LOCAL' || kind === 'INFT' ? order.chargeBearer : undefined,
      paymentNote: order.note,
    }),
  }
}

// Both detail requests give the same answer; the order type in the path is not used.
answers.on('GET', Endpoints.TRANSACTION_DETAILS, ['transRefNo', 'odrType'], (request): Details => detailsOf(request))
answers.on(
  'GET',
  Endpoints.PL_SI_TRANSACTION_DETAILS,
  ['transRefNo', 'odrType'],
  (request): Details => detailsOf(request),
)

/** The last transfer to each of the last three who can still be paid. */
function recentOf(customer: Customer) {
  const accounts = customer.accountsWithMetal
  // Keeps immediate transfers that were not rejected and are not runs of a standing order. The
  // payee must still exist: either a beneficiary still on the customer's list or an account the
  // customer still holds. Both are compared by identity, so a beneficiary deleted and added again
  // as a new object would not match older orders.
  const made = ordersOf(customer).filter(
    ({ orderType, status, runOf, beneficiary, ownAccount }) =>
      orderType === PAY_NOW &&
      status !== 'REJECTED' &&
      !runOf &&
      (beneficiary ? beneficiariesOf(customer).includes(beneficiary) : accounts.some((one) => one === ownAccount)),
  )
  const payeeOf = (order: Order) => order.beneficiary ?? order.ownAccount
  // An order stays only if it is the first one in the list for its payee. If the payees run A, B,
  // A, C, D, the second A is dropped and A, B and C remain. Duplicates go before the cut to three,
  // otherwise repeated payments to one person would push others out.
  return made.filter((order) => order === made.find((one) => payeeOf(one) === payeeOf(order))).slice(0, 3)
}

answers.on('GET', Endpoints.GET_RECENT_TRANSACTIONS, [], ({ bank, customer }): Transaction[] =>
  recentOf(customer).map((order) => transactionOf(order, bank.clock())),
)

// Supplies what is needed to repeat a recent transfer. Only the order number is accepted here,
// unlike in `detailsOf`.
answers.on('GET', Endpoints.GET_RECENT_TXN_INFO, ['refNo'], ({ bank, customer, params }): RecentDetails => {
  const order = orderOf(customer, params.refNo, 'order')
  const { beneficiary, ownAccount, amount, currency, purpose } = order
  return assumed({
    source: sourceOf(order),
    beneficiary: beneficiary && recordOf(beneficiary, bank.clock()),
    ownAccount: ownAccount && asSource(ownAccount),
    amount,
    currency,
    purpose,
  })
})

answers.on('GET', Endpoints.DOWNLOAD_TRANSACTION_DETAILS, ['transRefNo'], (request): { fileBase64: string } => {
  const details = detailsOf(request)
  // Looks up the same order again, with the same kinds of number as `detailsOf`, because the
  // receipt also needs the raw booking time and source, which the details do not carry in this
  // form.
  const { at, source, reference } = orderOf(
    request.customer,
    request.params.transRefNo,
    'order',
    'reference',
    'quickRemit',
  )
  // A missing amount gives `false`, which drops the line from the receipt below. Without a
  // currency, that of the paying account or card is used, as for charges and the debit: 350 from a
  // dirham account becomes `AED 350.00`.
  const money = (amount?: number, currency = source.currency) =>
    amount !== undefined && `${currency} ${amount.toFixed(2)}`
  // The order of the keys is the order of the lines. Entries without a value disappear, so the
  // receipt of a scheduled order has no lines for charges or debit.
  const lines = Object.entries({
    Reference: reference,
    Date: `${writtenDay(at)} ${timeOf(at)}`,
    Status: details.status,
    From: `${request.customer.facts.name}, **** ${source.number.slice(-4)}`,
    To: [details.beneficiaryName, details.beneficiaryAccount, details.beneficiaryBank].filter(Boolean).join(', '),
    Amount: money(details.amount, details.transactionCurrency),
    Charges: money(details.charges),
    Debited: money(details.debitAmount),
    Purpose: details.purpose?.purposeDesc,
    Note: details.paymentNote,
  }).flatMap(([name, value]) => (value ? `${name}: ${value}` : []))
  return { fileBase64: pdf('Transfer receipt', lines).toString('base64') }
})

answers.on('POST', Endpoints.TRANSACTION__CANCEL_BY_ORDER_ID, ['orderId'], ({ customer, params, body }): void => {
  body.only('reason', 'serviceType?', 'orderType')
  cancel(orderOf(customer, params.orderId, 'order'))
})

answers.on('POST', Endpoints.TRANSACTION_MODIFY_BY_ORDER_ID, ['orderId'], ({ bank, customer, params, body }): void => {
  body.assumed('orderType', 'startDate', 'endDate?', 'frequency?')
  const order = orderOf(customer, params.orderId, 'order')
  // Whether an end date and a frequency are required depends on the stored order, not on the
  // `orderType` in the body, so a request cannot turn one type of order into another.
  reschedule(bank, customer, order, scheduleOf(body, order.orderType === STANDING_INSTRUCTION))
})
