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
import { declaredRoutes, type Journey, joinJourneys, type Screen } from '@/core/navigation/screens'
import RedirectHandlerScreen from '@/features/access/session/screens/RedirectHandlerScreen'
import { fetchAhead, Tabs } from './afterSignIn'
import { devJourneys } from './development'
import * as journeys from './journeys'
import PreLoginDrawer from './PreLoginDrawer'
import { presentationOf } from './swipeBack'

joinJourneys(Object.values(journeys) as Journey[])
joinJourneys(devJourneys)

const Stack = createStackNavigator()

const frameScreens: Record<string, Screen> = {
  [NAVIGATOR_PRE_LOGIN]: PreLoginDrawer,
  [ROUTE_DASHBOARD]: Tabs,
  [ROUTE_REDIRECT_HANDLER]: RedirectHandlerScreen,
  // Tells of a lost connection too, when nothing more can be fetched.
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

/** The one stack on which all journeys open; `router.ts` has its rules. */
export function RootStackNavigator() {
  useEffect(() => {
    // What can't be had now is asked for again when it is opened.
    fetchAhead().catch(() => undefined)
  }, [])
  return (
    <Stack.Navigator initialRouteName={NAVIGATOR_PRE_LOGIN} UNSTABLE_router={appRouter} {...stackProps}>
      {screens}
    </Stack.Navigator>
  )
}
