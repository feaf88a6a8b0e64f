import { fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE, ROUTE_NOT_ENOUGH_REWARDS_PAGE } from '@/core/navigation/routeNames'
import { orvan } from '@/features/products/holdings/state'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import SkywardsEnterCard from '../conversion/screens/SkywardsEnterCard'
import SkywardsGiftReciever from '../conversion/screens/SkywardsGiftReciever'
import ConversionDetail from '../payToCard/screens/ConversionDetail'
import PayToCardReview from '../payToCard/screens/PayToCardReview'
import { fetchOrvanaToCashRate, postOrvanaToCashRedeem, rewardsExchangeRate } from '../state'

const terms = { minimumValue: 4950, roundTo: 100, exchangeRate: 20 }

test.each([
  ['Pay your card', ConversionDetail, fetchOrvanaToCashRate, ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE],
  ['Convert to miles', SkywardsEnterCard, rewardsExchangeRate, ROUTE_NOT_ENOUGH_REWARDS_PAGE],
  ['Gift miles', SkywardsGiftReciever, rewardsExchangeRate, ROUTE_NOT_ENOUGH_REWARDS_PAGE],
])('"%s", opened by a link, shows when the points are too few', async (_, Screen, rate, page) => {
  for (const [orvanPoints, isShort] of [
    [4999, true],
    [5000, false],
  ] as const) {
    const { happens } = renderScreen(Screen as typeof ConversionDetail, { routes: [page] })
    await happens(rate.success(terms))
    await happens(orvan.success({ snapshot: { orv: { orvanPoints } } }))
    expect(Boolean(screen.queryByText(page))).toBe(isShort)
  }
})

test('points below the current minimum are not sent, and the review says so', async () => {
  const conversionDetails = { redeemingAmount: 5000, selectedCreditCardAccount: {} }
  const { happens, sent } = renderScreen(PayToCardReview, { params: { conversionDetails, rate: terms } })
  await happens(fetchOrvanaToCashRate.success(terms))
  fireEvent.press(screen.getByText('Agree and pay'))
  await happens(fetchOrvanaToCashRate.success({ ...terms, minimumValue: 5950 }))
  expect(screen.getByText('Enter at least 6,000 points.')).toBeTruthy()
  expect(sent.some(postOrvanaToCashRedeem.request.match)).toBe(false)
})
