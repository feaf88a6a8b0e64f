import type { NavigationAction } from '@react-navigation/native'
import { Platform } from 'react-native'
import { pressBackKey } from '@/core/navigation/backPresses'
import { optionsOf } from '@/core/navigation/journeyScreens'
import type { DeclaredRoute, Journey } from '@/core/navigation/screens'
import * as journeys from './journeys'

/** The journeys with a swipe back on iOS. Those that pay or apply for something can only be left with a button. */
const journeysWithSwipe: Journey[] = [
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
  /** Only a swipe dispatches POP. It acts as the back key, which e.g. is ignored while an order is pending. */
  beforeRemove(event: { data: { action: NavigationAction }; preventDefault(): void }) {
    if (event.data.action.type !== 'POP') return
    event.preventDefault()
    pressBackKey()
  },
}

/** The props of a route's `Stack.Screen`. */
export const presentationOf = (route: DeclaredRoute) =>
  Platform.OS === 'ios' && journeysWithSwipe.includes(route.journey)
    ? { options: { ...optionsOf(route), gestureEnabled: true }, listeners }
    : { options: optionsOf(route) }
