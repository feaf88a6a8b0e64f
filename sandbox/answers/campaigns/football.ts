/*
 * Runs a football game that customers earn by paying: teenagers through payments that the app
 * reports, others through large transfers abroad. Waiting games are worked out from the
 * transactions each time, less the ones already played. Reporting a payment makes it eligible, and
 * asking for a coupon uses the game up and decides the prize. Both kinds of reference are
 * remembered per customer.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { Attempt, FootballFeverConfiguration, Voucher } from '../../../src/features/campaigns/football/state'
import { answers, assumed, customers, refuse, remember } from '../../answering'
import type { Customer } from '../../bank/model'
import { media } from '../../media/serveMedia'
import { bookings, couponCode, dayOf } from './common'

/**
 * The settings go to the app as they are, while noOfTransactionAllow and the amount thresholds are
 * also enforced here.
 */
const game = { noOfTransactionAllow: 2, noOfTries: 3, minThreshold: 25, maxThreshold: 60 }
const regular = { ...game, amountThreshold: 500, validityDays: 30 } satisfies FootballFeverConfiguration
const teen = { ...game, amountThreshold: 20, validityDays: 14 } satisfies FootballFeverConfiguration

// The general pattern below matches these paths too, so the teenagers' one is registered first.
media.data(/^channel\/football_game\/OZA_PIM\//, () => teen)
media.data(/^channel\/football_game\//, () => regular)

/** References of transactions. */
const recordOf = remember((_customer: Customer) => ({ leads: new Set<string>(), played: new Set<string>() }))
const isTeenager = ({ facts }: Customer) => facts.segment === 'OZA_PIM'

/** The app reports a teenager's top-ups to the campaign; the bank finds transfers abroad itself. */
function attemptsOf(customer: Customer): Attempt[] {
  // Played games are removed before the list is cut to two, otherwise two finished games would
  // block every later one. Payments have negative amounts: a transfer booked as -800 counts as 800
  // and passes the threshold of 500. For customers who are not teenagers, reported references have
  // no effect.
  const { leads, played } = recordOf(customer)
  return bookings(customer)
    .filter(({ reference, amount, category }) =>
      isTeenager(customer)
        ? leads.has(reference) && amount < 0
        : category === 'REMITTANCE' && -amount >= regular.amountThreshold,
    )
    .filter(({ reference }) => !played.has(reference))
    .slice(0, game.noOfTransactionAllow)
    .map(({ reference, amount, at }) => assumed({ transactionRefNo: reference, amount: -amount, date: dayOf(at) }))
}

customers.add(
  {
    userName: 'kiran',
    name: 'Kiran Dev Pillai',
    arabicName: 'كيران ديف بيلاي',
    segment: 'OZA',
    gender: 'M',
    nationality: 'IN',
    note: 'Oza. Has sent money abroad twice, and has two football games to play.',
  },
  ({ accounts: [account] }, bank) =>
    [800, 1200].map((amount) => bank.pay(account!, amount, 'Transfer to Lakshmi Pillai', 'REMITTANCE')),
)
// The payment of 25 is above the teenagers' threshold of 20, and its reference is recorded
// directly, as if the app had reported it.
customers.add(
  {
    userName: 'rohan',
    name: 'Rohan Pillai',
    arabicName: 'روهان بيلاي',
    segment: 'OZA_PIM',
    gender: 'M',
    born: '2012-02-07',
    salary: 0,
    parent: 'kiran',
    note: 'Oza Pim: son of Kiran. Has a football game to play.',
  },
  (rohan, bank) => recordOf(rohan).leads.add(bank.pay(rohan.accounts[0]!, 25, 'Goal top-up').reference),
)

answers.on('GET', Endpoints.FOOTBALL_FEVER_PENDING_ATTEMPTS, [], ({ customer }): Attempt[] => attemptsOf(customer))

answers.on('POST', Endpoints.FOOTBALL_FEVER_SAVE_LEADS, [], ({ customer, body }): void => {
  body.only('fromAccountNo', 'transactionRefNo', 'amount')
  const reference = body.text('transactionRefNo')
  const { transactions } = customer.account(body.text('fromAccountNo'))
  // The reference must belong to the named account and the amount must match exactly, so the app
  // cannot claim a payment that was not made.
  const paid = transactions.find((one) => one.reference === reference && -one.amount === body.number('amount'))
  if (!paid || -paid.amount < teen.amountThreshold) refuse('INVALID_REQUEST', 'This payment earns no game.')
  if (recordOf(customer).leads.has(reference)) refuse('INVALID_REQUEST', 'This payment has been counted.')
  // At most two games can wait at once, so a third payment is refused and not queued. It can be
  // reported again after a game has been played.
  if (attemptsOf(customer).length >= game.noOfTransactionAllow) refuse('INVALID_REQUEST', 'Play your games first.')
  recordOf(customer).leads.add(reference)
})

answers.on('POST', Endpoints.FOOTBALL_FEVER_ISSUE_COUPON, [], ({ customer, body }): Voucher => {
  body.only('transactionRefNo', 'goal', 'transactionType')
  const reference = body.text('transactionRefNo')
  // The list leaves out played games, so each payment gives one prize and a repeated request is
  // refused.
  if (!attemptsOf(customer).some(({ transactionRefNo }) => transactionRefNo === reference))
    refuse('INVALID_REQUEST', 'No game waits for this payment.')
  const { played } = recordOf(customer)
  played.add(reference)
  const code = couponCode('GOAL', reference)
  // The current game is already in the set. For customers who are not teenagers, the second,
  // fourth and later even games therefore give the other prize, while teenagers keep to the first
  // kind.
  const takesTurn = !isTeenager(customer) && played.size % 2 === 0
  // A miss still earns a voucher; the goal decides between that and a prize of 50.
  if (!body.flag('goal')) return { cashbackType: takesTurn ? 'DUNKIN' : 'BURGER_KING', couponCode: code }
  if (!takesTurn) return { cashbackType: 'AMAZON', couponCode: code, amount: 50 }
  const account = customer.accounts.find(({ currency }) => currency === 'AED')
  // The positive amount is a credit, in contrast to the negative payments. This prize is money on
  // the account, so the answer carries no coupon code.
  account?.post({ description: 'Football Fever cashback', amount: 50 })
  return { cashbackType: 'CASHBACK', amount: 50 }
})
