import type { NavigationAction } from '@react-navigation/native'
import { Platform } from 'react-native'
import { pressBackKey } from '@/core/navigation/backPresses'
import { optionsOf } from '@/core/navigation/journeyScreens'
import type { DeclaredRoute, Journey } from '@/core/navigation/screens'
import * as journeys from './journeys'

/** Where an iPhone's swipe from the edge leads back. Journeys that pay or apply for something are left by a press. */
const swiped: Journey[] = [
  journeys.atmLocatorRoutes,
  journeys.beneficiaryRoutes,
  journeys.biometricRoutes,
  journeys.branchFinderRoutes,
  journeys.communicationRoutes,
  journeys.complaintRoutes,
  journeys.deviceRoutes,
  journeys.forexAlertRoutes,
  journeys.helpRoutes,
  journeys.profileSectionRoutes,
  journeys.rmInfoRoutes,
  journeys.securitiesRoutes,
  journeys.serviceRequestRoutes,
  journeys.swiftTrackerRoutes,
  journeys.transactionAlertsRoutes,
]

const listeners = {
  /** Only a swipe pops. It does what the back key does: nothing while an order is under way, say. */
  beforeRemove(event: { data: { action: NavigationAction }; preventDefault(): void }) {
    if (event.data.action.type !== 'POP') return
    event.preventDefault()
    pressBackKey()
  },
}

/** How the app's stack shows a route. */
export const presentationOf = (route: DeclaredRoute) =>
  Platform.OS === 'ios' && swiped.includes(route.journey)
    ? { options: { ...optionsOf(route), gestureEnabled: true }, listeners }
    : { options: optionsOf(route) }
