import { useOnMount } from '@/core/navigation/useOnMount'
import { captureEvents } from './analyticsActions'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { useCasaJourneyAnalytics } from './useCasaJourneyAnalytics'
import { AnalyticsProvider } from './types'

const { ADJUST, GA } = AnalyticsProvider

test('a step is sent to the services that have a name for it', () => {
  const { sent } = renderScreen(function Welcome() {
    const { logAnalyticEvents } = useCasaJourneyAnalytics('Welcome', 'LandingPage')
    useOnMount(() => {
      logAnalyticEvents({ adjustEventName: 'ZHome_screen_open', adjustVelmoraEventName: 'Step_1_Welcome_Page' })
      logAnalyticEvents({ gaEventName: 'CASA_Welcome_LandingPage_Loaded' })
    })
    return null
  })
  const providers = sent.filter(captureEvents.match).map(({ payload }) => payload.map((event) => event.providers))
  expect(providers).toEqual([[[ADJUST], [ADJUST]], [[GA]]])
})
