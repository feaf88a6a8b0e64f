import { act, fireEvent, screen } from '@testing-library/react-native'
import {
  ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS,
  ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS,
  ROUTE_OZA_VIEW_OFFER_DETAILS,
} from '@/core/navigation/routeNames'
import type { Screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { selectSession } from '@/core/session/sessionActions'
import { clearValidatedSession, validatedSession } from '@/core/state/globalActions'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import './OffersDashboardStack'
import { Greeting } from './components/Greeting'
import { type Offer, OzaOffers } from './offers'
import AddCustomerStoryScreen from './screens/AddCustomerStoryScreen'
import { DcOffersSection } from './sections/DcOffersSection'
import { allOfferDetails, dcOffers, fetchDcOffers, storySubmission } from './state'

const routes = [
  ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS,
  ROUTE_OZA_VIEW_OFFER_DETAILS,
  ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS,
]
const entry = { offerCategory: OzaOffers.DC_OFFERS, offerId: 'A' }
const offers = (count: number): Offer[] =>
  Array.from({ length: count }, (_, at) => ({ offerTitle: `Offer ${at}`, benefits: at ? ['Free'] : [] }))
const title = 'Debit card perks'

test('the greeting matches the time of day when the customer comes back', () => {
  const clock = jest.spyOn(Date.prototype, 'getHours').mockReturnValue(8)
  const { store } = renderScreen(() => <Greeting fullName="Arjun Menon" openProfile={() => undefined} />, {
    given: [validatedSession()],
  })
  expect(screen.getByText('Good morning')).toBeTruthy()
  clock.mockReturnValue(20)
  act(() => void store.dispatch(clearValidatedSession()))
  act(() => void store.dispatch(validatedSession()))
  expect(screen.getByText('Good evening')).toBeTruthy()
  clock.mockRestore()
})

const show = (Tested: Screen, restrictedActions: string[] = []) =>
  renderScreen(Tested, { given: [selectSession({ restrictedActions })], routes })

describe('a section of offers', () => {
  test('fetches its content after the bank’s list, and after a failure only on the next focus', () => {
    const { store, sent } = show(DcOffersSection)
    expect(sent).toEqual([])
    act(() => void store.dispatch(allOfferDetails.success([entry])))
    expect(sent).toContainEqual(fetchDcOffers({ offerType: OzaOffers.DC_OFFERS, dcOffersData: [entry] }))
    sent.length = 0
    act(() => void store.dispatch(dcOffers.failure({ errorCode: 'X' })))
    expect(sent).toHaveLength(1)
    expect(screen.queryByText(title)).toBeNull()
  })

  test('is hidden if the bank restricts it, or has not responded', () => {
    const { store, sent } = show(DcOffersSection, [ActionKeys.OFFERSDASHBOARD_EXCLUSIVE_DC_OFFERS_VIEW])
    act(() => void store.dispatch(allOfferDetails.success([entry])))
    expect(sent).toHaveLength(1)
    act(() => void store.dispatch(dcOffers.success(offers(2))))
    expect(screen.queryByText(title)).toBeNull()
  })

  test('keeps its content while the offers are refetched', () => {
    const { store } = show(DcOffersSection)
    act(() => void store.dispatch(dcOffers.success(offers(3))))
    act(() => void store.dispatch(fetchDcOffers({})))
    act(() => void store.dispatch(allOfferDetails.failure({ errorCode: 'X' })))
    expect(screen.getByText('Offer 2')).toBeTruthy()
    expect(screen.queryByText('See all')).toBeNull()
  })

  test('links to the list if there are many offers, and to the details of those that have some', () => {
    const { store } = show(DcOffersSection)
    act(() => void store.dispatch(dcOffers.success(offers(4))))
    fireEvent.press(screen.getByText('Offer 0'))
    expect(screen.queryByText(ROUTE_OZA_VIEW_OFFER_DETAILS)).toBeNull()
    fireEvent.press(screen.getByText('Offer 1'))
    expect(screen.getByText(ROUTE_OZA_VIEW_OFFER_DETAILS)).toBeTruthy()
  })
})

test('a story is sent as typed, when it is the address of a video', async () => {
  const { store, sent } = show(AddCustomerStoryScreen)
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Link to your YouTube video'), text)
  type('https://velmora.example')
  fireEvent.press(screen.getByText('Send'))
  expect(screen.getByText('Please enter a valid YouTube URL')).toBeTruthy()
  type('youtu.be/abcdefghijk?t=3')
  fireEvent.press(screen.getByText('Send'))
  expect(sent.at(-1)).toMatchObject({ type: 'SUBMIT_CUSTOMER_STORY', payload: { url: 'youtu.be/abcdefghijk?t=3' } })
  await act(async () => void store.dispatch(storySubmission.success({})))
  expect(screen.getByText(ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS)).toBeTruthy()
})
