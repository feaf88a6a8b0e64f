import { NavigationRouteContext } from '@react-navigation/native'
import { useContext } from 'react'
import { routeNamed } from './screens'

/** Whether this screen is shown in a tab, above the tab bar. */
export const useIsInTab = () => Boolean(routeNamed(useContext(NavigationRouteContext)?.name ?? '')?.tab)
