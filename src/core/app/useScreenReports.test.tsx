import { act } from '@testing-library/react-native'
import { useEffect } from 'react'
import { captureEvents } from '@/core/analytics/analyticsActions'
import { navigate } from '@/core/navigation/navigationService'
import type { CheckedRoute } from '@/core/navigation/screenProps'
import {
  ROUTE_HELP_SCREEN,
  ROUTE_NRI_BANK_PREKYC_SCREEN,
  ROUTE_NRI_LANDING_SCREEN,
  ROUTE_POSTLOGIN_OTP,
} from '@/core/navigation/routeNames'
import type { RouteName } from '@/core/navigation/screenProps'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { useScreenReports } from './useScreenReports'

test('shared screens keep the current journey, and its parameters are reported until the screen after it', async () => {
  const walk: RouteName[] = [
    ROUTE_NRI_LANDING_SCREEN,
    ROUTE_POSTLOGIN_OTP,
    ROUTE_NRI_BANK_PREKYC_SCREEN,
    ROUTE_HELP_SCREEN,
  ]
  let report = () => {}
  const Shell = () => {
    const { reportScreen } = useScreenReports()
    useEffect(() => {
      report = reportScreen
    })
    return null
  }
  const { store, sent } = renderScreen(Shell, { routes: walk })
  const journeys = []
  for (const route of walk) {
    await act(async () => navigate(route as string as CheckedRoute, {}))
    act(() => report())
    journeys.push(store.getState().analytics.currentJourney)
  }
  expect(journeys).toEqual(['nribank', 'nribank', 'nribank', 'NOT_SET'])
  const products = sent.filter(captureEvents.match).map(({ payload }) => payload[0]?.eventData?.productName)
  expect(products).toEqual(['NriBank', 'Accounts', 'Accounts', 'Accounts'])
})
