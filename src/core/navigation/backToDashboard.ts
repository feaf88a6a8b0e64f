import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { ROUTE_DASHBOARD } from './routeNames'

/** Leaves a journey for the home screen, whatever the journey's own stack holds. */
export const backToDashboard = ({ navigation }: { navigation: NavigationProp<ParamListBase> }) =>
  navigation.reset({ index: 0, routes: [{ name: ROUTE_DASHBOARD }] })
