import { openUrl } from '@/core/navigation/navigationService'
import { ROUTE_SEND_MONEY_LANDING_PAGE, ROUTE_WEBVIEW_LOAED } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { openOutside } from '@/core/platform/openOutside'
import { getOffersEventData, getVtcOffersData, isAccountActivated, type Offer } from './offers'
import { handleOfferDetailsNavigation } from './openOffer'
import { matchYoutubeUrl, storyVideoId } from './videos'

jest.mock('@/core/platform/openOutside', () => ({ openOutside: jest.fn() }))
jest.mock('@/core/navigation/navigationService', () => ({ openUrl: jest.fn() }))
jest.mock('@/core/navigation/screens', () => ({ isKnownRoute: () => true }))
beforeEach(() => jest.clearAllMocks())

test.each([
  ['https://youtu.be/abcdefghi_-', 'abcdefghi_-'],
  ['www.youtube.com/watch?v=abcdefghijk&t=30s', 'abcdefghijk'],
  ['youtube.com/watch?list=x&v=abcdefghijk', 'abcdefghijk'],
  ['https://youtu.be/abcdefghij', false],
  ['https://youtu.be/abcdefghijk ', false],
  ['https://m.youtube.com/watch?v=abcdefghijk', false],
  ['HTTPS://youtu.be/abcdefghijk', false],
])('customers may send %s: %s', (text, id) => expect(matchYoutubeUrl(text)).toBe(id))

test.each([
  ['abcdefghijk', 'abcdefghijk'],
  ['https://youtu.be/abcdefghijk?t=3', 'abcdefghijk'],
  ['https://www.youtube.com/watch?v=abcdefghijk&t=3', 'abcdefghijk'],
  ['https://www.youtube.com/embed/abcdefghijk', 'abcdefghijk'],
  ['https://velmora.example/story', undefined],
  [undefined, undefined],
])('the video of the story %s is %s', (link, id) => expect(storyVideoId(link)).toBe(id))

test.each([
  ['free coffee today', 'FreeCoffeeToday'],
  ['15% off at SoukLane', '15OffAtSoukLane'],
  [undefined, ''],
])('an offer called %s is reported as %s', (offerTitle, reported) =>
  expect(getOffersEventData({ offerTitle })).toEqual({ offerId: '', offerType: '', offerTitle: reported }),
)

test('an account counts as open unless the bank is still opening it', () => {
  expect([undefined, 'NOT_FOUND', 'ACTIVATED', 'SOMETHING_NEW'].map(isAccountActivated)).not.toContain(false)
  expect(isAccountActivated('PENDING_WITH_BPM')).toBe(false)
})

test('there is no card about certificates if one of its texts is missing', () => {
  expect(getVtcOffersData({ timeRemaining: '3 days' })).toEqual([])
  expect(getVtcOffersData({ timeRemaining: '3 days', dashboardMsg: 'Win', existing: true })).toMatchObject([
    { title: '3 days', subtitle: 'Win', image: expect.stringMatching(/\/offers\/dashboard\/vtc\/ETB\.png$/) },
  ])
})

describe('an offer', () => {
  function open(offer: Offer, index = 1) {
    const navigation = { navigate: jest.fn(), goBack: jest.fn(), canGoBack: () => index > 0 }
    handleOfferDetailsNavigation(offer, navigation as unknown as Navigation)
    return navigation
  }

  test('leads to sending money, with a way back', () => {
    expect(open({ deepURL: 'velmoraoza://moneytransfer' }).navigate).toHaveBeenCalledWith(
      ROUTE_SEND_MONEY_LANDING_PAGE,
      { enableBack: true },
    )
  })

  test('leads to a tab, and closes its own page', () => {
    const link = 'velmoraoza://payments?type=x'
    const { goBack } = open({ deepURL: link })
    expect(openUrl).toHaveBeenCalledWith(link)
    expect(goBack).toHaveBeenCalled()
  })

  test('leads to a page in the app, or to a safe one outside', () => {
    const page = { offerTitle: 'Coffee', internalURL: 'https://a.example', externalURL: 'https://b.example' }
    expect(open(page).navigate).toHaveBeenCalledWith(ROUTE_WEBVIEW_LOAED, { title: 'Coffee', url: 'https://a.example' })
    open({ externalURL: 'https://b.example' })
    expect(openOutside).toHaveBeenCalledWith('https://b.example')
    expect(open({ externalURL: 'http://b.example' }).goBack).toHaveBeenCalled()
  })

  test('without a link never takes the customer out of the home', () => {
    expect(open({}).goBack).toHaveBeenCalled()
    expect(open({}, 0).goBack).not.toHaveBeenCalled()
  })
})
