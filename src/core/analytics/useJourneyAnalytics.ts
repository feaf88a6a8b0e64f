import { useDispatch, useSelector } from 'react-redux'
import { setEventParamValue, setUserPropertyValue } from './analyticsActions'
import type { JourneyEntry, JourneyValue } from './journeys'
import { JourneyType } from './types'
import type { AnalyticsContext } from './useAnalytics'

export type KeyValue = { key: string; value: JourneyValue }

/** Adds parameters to the events of the current journey. Those that the journey doesn't declare are ignored. */
export function useJourneyAnalytics() {
  const dispatch = useDispatch()
  const analytics = useSelector((state: AnalyticsContext) => state.analytics)

  const adder = (table: keyof JourneyEntry, create: typeof setEventParamValue | typeof setUserPropertyValue) =>
    function add(key: string, value: JourneyValue) {
      const journeyKey = analytics?.currentJourney ?? JourneyType.NOT_SET
      if (journeyKey === JourneyType.NOT_SET) return
      if (key in (analytics?.[journeyKey]?.[table] ?? {})) dispatch(create({ journeyKey, key, value }))
    }
  const addEventParam = adder('eventParams', setEventParamValue)
  const addUserProperty = adder('userProperties', setUserPropertyValue)

  return {
    addEventParam,
    addEventParams: (list: KeyValue[]) => {
      for (const { key, value } of list) addEventParam(key, value)
    },
    addUserProperty,
    addUserProperties: (list: KeyValue[]) => {
      for (const { key, value } of list) addUserProperty(key, value)
    },
  }
}
