/*
 * Answers the SWIFT tracker and the quick-remit dashboard from the orders in the customer's book.
 * Handlers find orders by period or by number and map them to the app's records, with amounts
 * taken from the quote kept in each order. Progress is worked out from the bank's clock at each
 * request, so an order can turn from pending to completed between two calls although nobody
 * changes it.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { QuickRemitTransfer, StandingInstruction } from '../../../src/features/transfers/quickRemitDashboard/state'
import type { GpiTransaction, TrackedSwiftTransfer } from '../../../src/features/transfers/swiftTracker/state'
import type { TrackerEvent } from '../../../src/features/transfers/tracking/lists'
import { answers, assumed, type CustomerRequest, type Whole, whole } from '../../answering'
import { dayOf } from '../../bank/limits'
import type { Customer } from '../../bank/model'
import { isCard } from '../../bank/sources'
import { OWN_BANK } from '../beneficiaries/directory'
import { numbersOf, type Order, orderOf, ordersOf } from './book'
import { promotions, sellingRate } from './prices'
import { arrivalOf, trackerOf } from './tracker'

/** The transfers in the SWIFT tracker and the quick-remit dashboard. */

const instant = (moment: number) => new Date(moment).toISOString()
/**
 * Only the last four digits of a card are shown, but the whole number of an account.
 */
const debited = ({ source }: Order) => (isCard(source) ? `**** ${source.number.slice(-4)}` : source.number)
/** The phone's date may be behind the UAE's, so the last day ends at midnight UTC. */
const between = (customer: Customer, from: string, to: string) =>
  ordersOf(customer)
    .filter(({ at }) => dayOf(at) >= from && instant(at).slice(0, 10) <= to)
    .sort((one, other) => other.at - one.at)

/**
 * Flattens the tracker so that the details nested in the SENT step follow it as events of their
 * own, before CREDITED. The tracker's times are already shifted to UAE time, hence the fixed
 * +04:00. A step without a sender counts as this bank's.
 */
const eventsOf = (order: Order, now: number): TrackerEvent[] =>
  trackerOf(order, now)
    .flatMap((step) => [step, ...(step.gpiTrackingDetails ?? [])])
    .map(({ status, date, time, from = OWN_BANK }) => ({
      time: `${date}T${time}:00+04:00`,
      originator: from,
      ...assumed({ status }),
    }))

// Scheduled orders are left out, as they have no steps to track yet. The `uetr` given here is the
// number by which the next handler finds the order again.
answers.on(
  'GET',
  Endpoints.GPI_TRANSACTIONS_ENDPOINT('first', 'last'),
  ['first', 'last'],
  ({ customer, params }): GpiTransaction[] =>
    between(customer, params.first, params.last)
      .filter(({ kind, schedule }) => kind === 'INFT' && !schedule)
      .map(
        (order): GpiTransaction => ({
          uetr: numbersOf(order).swift,
          transactionRefNo: order.reference,
          ultBeneficiary2: order.beneficiary?.fullName,
          debitAccount: debited(order),
          debitAccountCcy: order.source.currency,
          debitAmount: order.quote.debit.toFixed(2),
          date: instant(order.at),
        }),
      ),
)

answers.on('POST', Endpoints.SWIFT_TRANSFER_ENDPOINT, [], ({ bank, customer, body }): Whole<TrackedSwiftTransfer> => {
  body.only('uetr')
  const order = orderOf(customer, body.text('uetr'), 'swift')
  const events = eventsOf(order, bank.clock())
  // Orders that are rejected, in review or scheduled have no arrival. Infinity keeps `hasArrived`
  // false for them, and the infinite `minutes` that follows is then never written out. An INFT
  // order that arrives after 26 hours has 1560 minutes and shows "26:00".
  const arrival = arrivalOf(order) ?? Infinity
  const hasArrived = arrival <= bank.clock()
  const minutes = Math.round((arrival - order.at) / 60_000)
  return whole({
    transactionStatus: order.status === 'REJECTED' ? 'REJECTED' : hasArrived ? 'COMPLETED' : 'IN_PROGRESS',
    initiationTime: instant(order.at),
    lastUpdateTime: events.at(-1)?.time,
    completionTime: hasArrived ? instant(arrival) : undefined,
    totalProcessingTime: hasArrived
      ? `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`
      : undefined,
    paymentEventDetails: events.map(({ time, ...event }) => ({
      ...event,
      lastUpdateTime: time,
      foreignExchangeDetails: { exchangeRate: order.quote.rate },
    })),
  })
})

/**
 * A run gives the reference and type of its standing instruction, so that `fundTransferId` leads
 * back to the instruction. The status turns to COMPLETED once the arrival time has passed: an
 * order that is HANDEDOFF does so two hours after it was made. The rate is today's selling rate
 * for the arriving currency, not one kept in the order.
 */
function quickRemitOf(order: Order, now: number): QuickRemitTransfer {
  const { beneficiary, quote, source, status, runOf, promoCode } = order
  return {
    transactionId: numbersOf(order).quickRemit,
    fundTransferId: (runOf ?? order).reference,
    fundTransferType: (runOf ?? order).orderType,
    createdOn: instant(order.at),
    dateOfExecution: instant(order.at),
    initiatedTime: instant(order.at),
    transactionStatus: (arrivalOf(order) ?? Infinity) <= now ? 'COMPLETED' : status,
    benName: beneficiary?.fullName,
    benAccountNo: beneficiary?.accountNumber,
    benBankName: beneficiary?.bankName,
    destAmount: quote.received,
    destCurrency: quote.receives,
    senderBankAccount: debited(order),
    paymentId: numbersOf(order).order,
    transactionAmount: quote.converted,
    transactionCurrency: source.currency,
    charges: quote.charge,
    chargeCurrency: source.currency,
    fxRate: sellingRate(quote.receives, source.currency),
    promocode: promoCode,
    promocodeDesc: promotions.find(({ code }) => code === promoCode)?.description,
  }
}

/**
 * Both dates are compared as text and both days are included, so they must be written year first,
 * as in 2030-01-31. The newest order comes first.
 */
const quickRemitsOf = ({ bank, customer, body }: CustomerRequest) =>
  between(customer, body.text('startDate'), body.text('endDate'))
    // Runs of a standing instruction are left out, and so is a scheduled order once it has run.
    .filter(
      ({ kind, runOf, orderType, status }) =>
        kind === 'QRT' && runOf?.orderType !== 'SI' && !(orderType === 'PL' && status === 'ENDED'),
    )
    .map((order) => quickRemitOf(order, bank.clock()))

answers.on('POST', Endpoints.QR_TRANSACTIONS_ENDPOINT, [], (request): QuickRemitTransfer[] => quickRemitsOf(request))

// Filters on the status after mapping, so an order that was HANDEDOFF more than two hours ago
// already counts as completed and drops out.
answers.on('POST', Endpoints.QR_PENDING_TRANSACTIONS_ENDPOINT, [], (request): QuickRemitTransfer[] =>
  quickRemitsOf(request).filter(({ transactionStatus }) => ['REVIEW', 'HANDEDOFF'].includes(transactionStatus ?? '')),
)

answers.on('POST', Endpoints.QUICKREMIT_ORDER_TRANSACTION_BY_ID, [], ({ bank, customer, body }): QuickRemitTransfer => {
  body.assumed('transactionId', 'fundTransferId')
  const order = orderOf(customer, body.text('transactionId'), 'quickRemit')
  const paymentEvents = [{ title: '', data: eventsOf(order, bank.clock()) }]
  return { ...quickRemitOf(order, bank.clock()), paymentEvents }
})

answers.on('POST', Endpoints.QR_DASHBOARD_SI_TRANSACTIONS, [], ({ bank, customer, body }): StandingInstruction => {
  body.assumed('fundTransferId')
  const instruction = orderOf(customer, body.text('fundTransferId'), 'reference')
  // Runs are matched by identity: `runOf` must be the very object in the book, and a copy of the
  // instruction would find no runs.
  const runs = ordersOf(customer).filter(({ runOf }) => runOf === instruction)
  return {
    SITransactionsTracker: quickRemitOf(instruction, bank.clock()),
    SITransactions: runs.map((run) => quickRemitOf(run, bank.clock())),
  }
})
