import { ProductStatus } from '@/core/components/products/productTypes'
import { Endpoints } from '@/core/network/endpoints'
import { RewardsJourneys, skywardsRequest } from './conversion/conversions'
import { POS_OFFER_TYPE, refactorCmsAddress, refactorCmsOrvanaOffers } from './orvanaPOS/stores'
import { getFilteredCreditCards } from './payToCard/payableCards'
import { getCurrentReferralStatus } from './referral/referrals'
import { convertPoints } from './shared/points'
import { movementsByDay, OrvanaPointBreakUp } from './statement/movements'

const rate = { minimumValue: 5000, maximumValue: 20_000, roundTo: 500, exchangeRate: 20 }

test.each([
  ['12345', rate, { points: 12_000, converted: 600 }],
  ['5000', rate, { points: 5000, converted: 250 }],
  ['4999', rate, { points: 4500, problem: 'min' }],
  ['', { ...rate, minimumValue: 0 }, { points: 0, problem: 'min' }],
  ['20500', rate, { points: 20_500, problem: 'max' }],
  ['20500', { ...rate, maximumValue: undefined }, { points: 20_500, converted: 1025 }],
  ['5000', { ...rate, bonusPercent: 15 }, { points: 5000, converted: 287 }],
  ['11000', { ...rate, exchangeRate: 1.1 }, { points: 11_000, converted: 10_000 }],
  ['5500', { ...rate, exchangeRate: 200, currency: 'AED' }, { points: 5500, converted: 27.5 }],
])('%s typed points', (text, terms, expected) => expect(convertPoints(text, terms)).toEqual(expected))

describe('a request for miles', () => {
  const conversion = { redeemAmount: 5000, convertedSkywardMiles: 250, skywardNumber: '123 456 789' }
  const beneDetails = { firstName: 'Huda', lastName: 'Saleh' }

  test('for the customer’s own membership has no number', () =>
    expect(skywardsRequest(conversion).data).toEqual({ loyaltyType: 'ORVANA', pointsToRedeem: 5000 }))

  test.each([RewardsJourneys.ORVANA_GIFT_SKYWARDS, RewardsJourneys.CASHBACK_GIFT_SKYWARDS])(
    'of %s goes to the receiver',
    (journeyType) =>
      expect(skywardsRequest({ ...conversion, journeyType, beneDetails })).toMatchObject({
        url: Endpoints.REWARD_POST_SKYWARD_GIFTING_REDEEM_ENDPOINT,
        data: { ...beneDetails, skywardsNumber: '123456789' },
      }),
  )
})

test('only active primary cards can be paid with points', () => {
  const active = { cardType: 'P', cardStatus: ProductStatus.ACTIVE.toLowerCase() }
  expect(
    getFilteredCreditCards([
      { ...active, cardType: 'S' },
      { cardType: 'P', cardStatus: 'BLOCKED' },
      { cardType: 'P' },
      active,
    ]),
  ).toEqual([active])
})

test('movements are sorted by day, the newest first, and a redemption’s day is parsed strictly', () => {
  const days = ['05/03/2024', '17/03/2024', '5/3/2024']
  const statement = {
    totalPointsEarned: {
      specialOffers: {
        offerDetails: days.map((earnedDate, at) => ({ earnedDate, offerName: `${at}`, totalEarned: 1 })),
      },
    },
    pointsRedeemed: {
      redeemDetails: days.map((redeemDate, at) => ({ redeemDate, redeemSource: `${at}`, redeemPoints: 1 })),
    },
  }
  const shown = (kind: OrvanaPointBreakUp) =>
    movementsByDay(kind, statement).map(({ sectionLabel, data }) => `${sectionLabel}:${data.map(({ title }) => title)}`)
  expect(shown(OrvanaPointBreakUp.SPECIAL_OFFERS)).toEqual(['2024-03-17:1', '2024-03-05:0,2'])
  expect(shown(OrvanaPointBreakUp.ORVANA_POINTS_REDEEMED)).toEqual(['2024-03-17:1', '2024-03-05:0', ':2'])
  expect(shown(OrvanaPointBreakUp.DEBIT_ADJUSTMENTS)).toEqual([])
})

test('stores are the valid offers of the till, by character code', () => {
  const offer = (name: string, isvalid = '1', type = POS_OFFER_TYPE) => ({
    item: { merchantname: { value: name }, offertype: { value: type }, isvalid: { value: isvalid } },
  })
  const results = [
    offer('Zeta'),
    offer('alpha'),
    offer('Beta'),
    offer('Ended', '0'),
    offer('Online', '1', '{X}'),
    offer(''),
    {},
  ]
  expect(refactorCmsOrvanaOffers(results).map(({ merchantName }) => merchantName)).toEqual(['Beta', 'Zeta', 'alpha'])
})

test.each([
  ['city=Dubai&2=Al%20Barsha&1=Shop%204&city=Sharjah', ['Shop 4', 'Al Barsha', 'Sharjah']],
  ['', []],
  ['no pairs', []],
  ['1=Sadaf%20%26%20Co%2C%20%D8%AF%D8%A8%D9%8A', ['Sadaf & Co, دبي']],
  ['1=100%%20cotton', ['100% cotton']],
])('the address "%s"', (text, lines) => expect(refactorCmsAddress(text)).toEqual(lines))

test.each([
  [undefined, 'current pending pending'],
  ['ACCOUNT_OPENED', 'done current pending'],
  ['ACCOUNT_OPENED_AND_FUNDED', 'done done reached'],
  ['EXPIRED', 'pending pending pending'],
  ['ON_HOLD', 'pending pending pending'],
])('the milestones of a referral in %s', (status, states) =>
  expect(getCurrentReferralStatus(status).join(' ')).toBe(states),
)
