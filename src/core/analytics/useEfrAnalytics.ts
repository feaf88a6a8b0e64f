import { useDispatch, useSelector } from 'react-redux'
import { useDeviceInfo } from '@/core/device/useDeviceInfo'
import { isOzaApp } from '@/core/utils/segments'
import { captureEvents } from './analyticsActions'
import { EfrAdjustEventCodes, EfrAdjustEventScreenMapper, shouldFireAdjustEvent } from './attribution'
import { clientIdOf } from './clientId'
import { accountOpenedEvents, getEfrJourneyTypeEventName } from './onboardingEvents'
import { ApplicationStatus, DIRECT, type EfrJourneyTypes } from './onboardingTypes'
import { AnalyticEventType, AnalyticsProvider, type AttributionRequest, ECOMMERCE_CODE, JourneyType } from './types'
import { type AnalyticsContext, useAnalytics } from './useAnalytics'
import { type KeyValue, useJourneyAnalytics } from './useJourneyAnalytics'

/** The state that the hook reads. */
type OnboardingState = AnalyticsContext & {
  device?: { referer?: string }
  accountOnboarding?: { customerInfoReducer?: { countryOfBirth?: string; eidOcrNationalityCode?: string } }
}

const noParams: Record<string, unknown> = {}
const noCustomer: { countryOfBirth?: string; eidOcrNationalityCode?: string } = {}

/** The events of the digital onboarding. Those for the attribution services are sent in production only. */
export function useEfrAnalytics() {
  const dispatch = useDispatch()
  const { fireEvents, fireAdjustEvent } = useAnalytics()
  const { addEventParams } = useJourneyAnalytics()
  const { deviceId } = useDeviceInfo()
  const referer = useSelector((state: OnboardingState) => state.device?.referer)
  const customer = useSelector((state: OnboardingState) => state.accountOnboarding?.customerInfoReducer ?? noCustomer)
  const eventParams = useSelector(
    (state: OnboardingState) => state.analytics?.[JourneyType.EFR_ONBOARDING]?.eventParams ?? noParams,
  )
  const param = (name: string) => String(eventParams[name] ?? '')

  const initialParams = () => ({
    applicationStatus: ApplicationStatus.IN_PROCESS,
    clientId: clientIdOf(deviceId),
    visitSource: referer || DIRECT,
  })

  const getAdjustEventData = (name: string): AttributionRequest => ({
    adjustEventName: name,
    adjustEventData: { appRefNo: param('applicationId') },
    adjustEventCode: EfrAdjustEventCodes[name],
    fireAppsFlyerEvent: isOzaApp(),
  })
  const fireEfrAdjustEvent = (name: string) => {
    if (shouldFireAdjustEvent()) fireAdjustEvent(getAdjustEventData(name))
  }
  const fireGenericEvent = (eventName: string, providers: AnalyticsProvider[]) => {
    if (eventName) fireEvents([{ eventName, providers }], AnalyticEventType.GENERIC)
  }

  return {
    setInitialEventParams: () =>
      addEventParams(Object.entries(initialParams()).map(([key, value]) => ({ key, value }))),
    setEfrEventParams: (list: KeyValue[]) => addEventParams(list),
    getEfrInitialParams: () => ({ ...eventParams, ...initialParams() }),
    resetError: () => addEventParams(['error', 'errorDetails', 'errorURIPath'].map((key) => ({ key, value: '' }))),
    getAdjustEventData,
    fireEfrAdjustEvent,

    fireAdjustPageLoadEventIfNeeded: (route: string) => {
      const name = EfrAdjustEventScreenMapper[route]
      if (name) fireEfrAdjustEvent(name)
    },

    fireAccountOpenAdjustEvents: (flag: boolean, productCode: string, designation: string) => {
      const { countryOfBirth = '', eidOcrNationalityCode: nationality = '' } = customer
      const monthlySalary = param('monthlySalary')
      const opening = { flag, productCode, designation, monthlySalary, countryOfBirth, nationality }
      for (const name of accountOpenedEvents(opening)) fireEfrAdjustEvent(name)
    },

    fireMoengageEvent: (name: string) => fireGenericEvent(name, [AnalyticsProvider.MOENGAGE]),
    fireEfrJourneyTypeEvents: (journey: EfrJourneyTypes) =>
      fireGenericEvent(getEfrJourneyTypeEventName(journey), [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA]),

    /** A finished onboarding counts as a purchase. */
    fireEcommerceEvent: () => {
      const brand = isOzaApp() ? 'OZA' : 'CASA'
      const item = {
        item_id: param('applicationId'),
        item_name: param('productVariant'),
        item_category: 'EFROnboarding',
        item_variant: 'EFROnboarding',
        item_brand: brand,
        quantity: 1,
      }
      const eventData = {
        transaction_id: param('applicationId'),
        affiliation: `${brand} App Journey`,
        currency: 'AED',
        value: 0,
        tax: 0,
        shipping: 0,
        coupon: param('promoCode'),
        items: [item],
      }
      dispatch(captureEvents([{ eventName: ECOMMERCE_CODE, eventData, providers: [AnalyticsProvider.GA] }]))
    },
  }
}
