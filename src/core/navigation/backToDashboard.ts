import type { Navigation } from '@/core/navigation/screenProps'
import { ROUTE_DASHBOARD } from './routeNames'

/** Leaves a journey for the home screen, whatever the journey's own stack holds. */
export const backToDashboard = ({ navigation }: { navigation: Navigation }) =>
  navigation.reset({ index: 0, routes: [{ name: ROUTE_DASHBOARD }] })
