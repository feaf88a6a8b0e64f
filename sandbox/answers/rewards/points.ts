/** The points ledger. `customer.points` is the current balance; earlier balances are derived from the movements. */
import dayjs from 'dayjs'
import { Endpoints } from '../../../src/core/network/endpoints'
import type { Statement } from '../../../src/features/rewards/shared/types'
import { answers, customers, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { DAY, randomFrom } from '../../bank/numbers'

type Kind = 'relationship' | 'offer' | 'spend' | 'redeemed' | 'adjustment'
/** Negative when points are spent. */
type Movement = { at: number; kind: Kind; title: string; points: number; spent?: number }

const PAST_DAYS = 180
const shops = ['Marsa Market', 'Qahwa House', 'Dune Fuel', 'Nakheel Pharmacy', 'Sadaf Books', 'Zaytoun Kitchen']

/** Half a year of movements that end in the current balance and never make it negative. */
function pastOf(customer: Customer, now: number) {
  const random = randomFrom(`points ${customer.facts.cif}`)
  const past: Movement[] = []
  let balance = customer.points
  for (let days = 1; days <= PAST_DAYS && balance > 0; days++) {
    const add = (kind: Kind, title: string, points: number, spent?: number) => {
      if (points > balance) return
      balance -= points
      past.push({ at: now - days * DAY, kind, title, points, spent })
    }
    const spent = random.amount(20, 400)
    if (random.chance(0.4)) add('spend', random.pick(shops), Math.floor(spent), spent)
    if (days % 30 === 9) add('relationship', 'Salary transfer', 250)
    if (days % 45 === 14) add('offer', 'Weekend dining bonus', 500)
    if (days % 60 === 21) add('adjustment', 'Refunded purchase', -random.whole(40, 200))
    if (days % 90 === 50) add('redeemed', 'Skywards miles', -5000)
  }
  return past
}

const ledgers = remember((_customer: Customer): { movements?: Movement[] } => ({}))
const movementsOf = (bank: Bank, customer: Customer) => (ledgers(customer).movements ??= pastOf(customer, bank.clock()))

/** Deducts points, and returns the reference of the redemption. */
export function takePoints(bank: Bank, customer: Customer, points: number, title: string) {
  const count = movementsOf(bank, customer).unshift({ at: bank.clock(), kind: 'redeemed', title, points: -points })
  customer.points -= points
  return `OR${customer.facts.cif}${String(count).padStart(4, '0')}`
}

answers.on('POST', Endpoints.REWARD_FETCH_ORVANA_STATEMENT, [], ({ bank, customer, body }): Statement => {
  body.assumed('fromDate', 'toDate')
  const movements = movementsOf(bank, customer)
  const from = dayjs(body.text('fromDate')).valueOf()
  const until = dayjs(body.text('toDate')).add(1, 'day').valueOf()
  const balanceAt = (moment: number) =>
    movements.reduce((balance, { at, points }) => (at >= moment ? balance - points : balance), customer.points)
  const of = (kind: Kind) =>
    movements
      .filter((one) => one.kind === kind && one.at >= from && one.at < until)
      .map((one) => ({ ...one, points: Math.abs(one.points), day: dayjs(one.at).format('DD/MM/YYYY') }))
  return {
    openingBalance: balanceAt(from),
    closingBalance: balanceAt(until),
    totalPointsEarned: {
      relationshipPoints: {
        relationshipDetails: of('relationship').map(({ title, points }) => ({
          relProduct: title,
          relPointsEarned: points,
        })),
      },
      specialOffers: {
        offerDetails: of('offer').map(({ day, title, points }) => ({
          earnedDate: day,
          offerName: title,
          totalEarned: points,
        })),
      },
      cardSpendPoints: {
        cardSpendDetails: of('spend').map(({ day, title, points, spent }) => ({
          txnDate: day,
          txnDescription: title,
          pointsEarned: points,
          amountSpend: spent?.toFixed(2),
        })),
      },
    },
    pointsRedeemed: {
      redeemDetails: of('redeemed').map(({ day, title, points }) => ({
        redeemDate: day,
        redeemSource: title,
        redeemPoints: points,
      })),
    },
    pointsAdjustments: {
      adjustmentDetails: of('adjustment').map(({ day, title, points }) => ({
        adjDate: day,
        adjReason: title,
        adjPoints: points,
      })),
    },
  }
})

customers.give('sara', 'Has 86,420 Orvana points to spend.', (sara) => (sara.points = 86_420))
customers.add(
  { userName: 'rawda', name: 'Rawda Helal', note: 'Has too few Orvana points for any reward.' },
  (rawda) => (rawda.points = 1200),
)
customers.add(
  { userName: 'rifaat', name: 'Rifaat Younes', gender: 'M', note: 'Has no Orvana points and no referrals.' },
  (rifaat) => (rifaat.points = 0),
)
