import type { UnknownAction } from 'redux'
import { buildConfig } from '@/core/config/buildConfig'
import { captureEvents, setEventParamValue, setJourneyTypeValue } from './analyticsActions'
import { analyticsReducer } from './analyticsReducer'
import { AnalyticEventType, type AnalyticsEvent, AnalyticsProvider, JourneyType } from './types'
import { fireAdjustEvent, fireEvents } from './useAnalytics'

let route = 'Cards_Apply_Form'
jest.mock('@/core/navigation/navigationService', () => ({ getCurrentRoute: () => route }))
jest.mock('@/core/network/tokens', () => ({ isLoggedIn: () => false }))

const sent: UnknownAction[] = []
const dispatch = (action: UnknownAction) => sent.push(action)
const batches = () => sent.map((action) => (captureEvents.match(action) ? action.payload : []))

const config = buildConfig as { APP_ID: string; ENV_NAME: string }
beforeEach(() => {
  sent.length = 0
  route = 'Cards_Apply_Form'
  Object.assign(config, { APP_ID: 'VELMORA_UAE', ENV_NAME: 'dev' })
})

const { GA, MOENGAGE } = AnalyticsProvider
const event: AnalyticsEvent = { eventName: 'Next', providers: [MOENGAGE, GA], eventData: { productVariant: 'Gold' } }
const start = analyticsReducer(undefined, { type: '' })

test('an event becomes one record for each service, with the context of the screen', () => {
  fireEvents([event], AnalyticEventType.CLICK_ACTION, { analytics: start }, dispatch)
  const eventData = {
    userStatus: 'notLoggedIn',
    screenName: 'Cards_Apply_Form',
    productName: 'Cards',
    productVariant: 'Gold',
    hashedCif: 'UNAUTHENTICATED',
    pageCategory: 'Apply',
    pageSubCategory: 'Form',
  }
  expect(batches()).toEqual([
    [
      { eventName: 'VM_Cards_Apply_Form_Next', eventData, userProperties: {}, providers: [MOENGAGE] },
      { eventName: 'Next', eventData, userProperties: {}, providers: [GA] },
    ],
  ])
})

test("a journey's parameters override the event's own, even if they are empty", () => {
  const inCards = analyticsReducer(start, setJourneyTypeValue(JourneyType.CARDS))
  const chosen = setEventParamValue({ journeyKey: JourneyType.CARDS, key: 'cardType', value: 'Visa' })
  fireEvents([event], AnalyticEventType.GENERIC, { analytics: analyticsReducer(inCards, chosen) }, dispatch)
  expect(batches()[0]?.[0]?.eventData).toMatchObject({ cardType: 'Visa', productVariant: '' })
})

test('account opening sends no events of this kind', () => {
  route = 'CASA_Start'
  fireEvents([event], AnalyticEventType.GENERIC, { analytics: start }, dispatch)
  expect(sent).toEqual([])
})

test('only the production build of the digital brand sends attribution events', () => {
  const request = { adjustEventName: 'ZACOPEN', adjustEventCode: 'abc123', fireAppsFlyerEvent: true }
  fireAdjustEvent(request, dispatch)
  expect(sent).toEqual([])

  Object.assign(config, { APP_ID: 'OZA', ENV_NAME: 'prod' })
  fireAdjustEvent({ ...request, adjustEventCode: '' }, dispatch)
  expect(sent).toEqual([])
  fireAdjustEvent(request, dispatch)
  expect(batches()).toEqual([
    [
      { eventName: 'abc123', eventData: {}, providers: [AnalyticsProvider.ADJUST] },
      { eventName: 'ZACOPEN', eventData: {}, providers: [AnalyticsProvider.APPSFLYER] },
    ],
  ])
})
