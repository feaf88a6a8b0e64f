import { createStackNavigator } from '@react-navigation/stack'
import { useEffect } from 'react'
import CommonMessageScreen from '@/core/components/messages/CommonMessageScreen'
import { componentOf, stackProps } from '@/core/navigation/journeyScreens'
import {
  NAVIGATOR_PRE_LOGIN,
  ROUTE_CMN_MESSAGE,
  ROUTE_DASHBOARD,
  ROUTE_REDIRECT_HANDLER,
} from '@/core/navigation/routeNames'
import { appRouter } from '@/core/navigation/router'
import { declaredRoutes, type Journey, registerJourneys, type Screen } from '@/core/navigation/screens'
import RedirectHandlerScreen from '@/features/access/session/screens/RedirectHandlerScreen'
import { fetchAhead, Tabs } from './afterSignIn'
import { devJourneys } from './development'
import * as journeys from './journeys'
import PreLoginDrawer from './PreLoginDrawer'
import { presentationOf } from './swipeBack'

registerJourneys(Object.values(journeys) as Journey[])
registerJourneys(devJourneys)

const Stack = createStackNavigator()

const frameScreens: Record<string, Screen> = {
  [NAVIGATOR_PRE_LOGIN]: PreLoginDrawer,
  [ROUTE_DASHBOARD]: Tabs,
  [ROUTE_REDIRECT_HANDLER]: RedirectHandlerScreen,
  // Not lazy, because it also reports a lost connection, when no code can be loaded.
  [ROUTE_CMN_MESSAGE]: CommonMessageScreen,
}

const screens = declaredRoutes()
  .filter(({ tab }) => !tab)
  .map((route) => (
    <Stack.Screen
      key={route.name}
      name={route.name}
      getComponent={() => frameScreens[route.name] ?? componentOf(route)}
      {...presentationOf(route)}
    />
  ))

/** The stack of all journeys. `router.ts` defines how it navigates. */
export function RootStackNavigator() {
  useEffect(() => {
    // What fails to load now is loaded when it opens.
    fetchAhead().catch(() => undefined)
  }, [])
  return (
    <Stack.Navigator initialRouteName={NAVIGATOR_PRE_LOGIN} UNSTABLE_router={appRouter} {...stackProps}>
      {screens}
    </Stack.Navigator>
  )
}
