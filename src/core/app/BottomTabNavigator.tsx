import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { NavigationState } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { Platform } from 'react-native'
import { componentOf, preloadRoute, stackProps } from '@/core/navigation/journeyScreens'
import { ROUTE_OFFERS_DASHBOARD } from '@/core/navigation/routeNames'
import { tabRouter } from '@/core/navigation/router'
import { type DeclaredRoute, declaredRoutes, routeNamed } from '@/core/navigation/screens'
import { useEntitlement } from '@/core/session/useEntitlement'
import { isOzaApp } from '@/core/utils/segments'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import { TabBar } from '@/features/dashboard/tabs/components/TabBar'
import { tabsFor } from './tabs'
import '@/features/dashboard/relationship/texts'
import '@/features/dashboard/tabs/texts'

const Tabs = createBottomTabNavigator()
const Stack = createStackNavigator()

type TabProps = { route: { key: string }; navigation: { getState: () => NavigationState } }

/** Hides the unfocused tabs in browsers, where the keyboard could still reach them. Phones detach them. */
function options({ route, navigation }: TabProps): BottomTabNavigationOptions {
  // Not `isFocused`: a tab that is selected while a screen covers the tabs would stay hidden when that screen closes.
  const { routes, index } = navigation.getState()
  const isHidden = Platform.OS === 'web' && routes[index]?.key !== route.key
  return { headerShown: false, sceneStyle: isHidden ? { display: 'none' } : undefined }
}

/** Loads the home that most customers of this app have. */
export const preloadHome = () => preloadRoute(isOzaApp() ? ROUTE_OFFERS_DASHBOARD : BottomNavs.Main)

/** The pages within a tab, where the tab bar stays visible. All other screens cover the tabs. */
function Pages({ first }: { first: DeclaredRoute }) {
  const pages = declaredRoutes().filter(({ name, tab }) => tab === first.tab && name !== tab)
  return (
    <Stack.Navigator initialRouteName={first.name} UNSTABLE_router={tabRouter} {...stackProps}>
      {pages.map((page) => (
        <Stack.Screen key={page.name} name={page.name} component={componentOf(page)} />
      ))}
    </Stack.Navigator>
  )
}

/** The tabs of a signed-in customer. Tabs without a page are left out. */
export default function BottomTabNavigator() {
  const { isActionRestricted } = useEntitlement()
  const tabs = tabsFor(isOzaApp(), isActionRestricted).flatMap((tab) => {
    const first = routeNamed(tab.opensOn ?? tab.name)
    return first ? { ...tab, first } : []
  })
  return (
    <Tabs.Navigator
      screenOptions={options}
      screenLayout={stackProps.screenLayout}
      tabBar={(props) => <TabBar {...props} tabs={tabs.filter(({ isUnlisted }) => !isUnlisted)} />}
    >
      {tabs.map(({ name, first }) =>
        first.name === name ? (
          <Tabs.Screen key={name} name={name} component={componentOf(first)} />
        ) : (
          <Tabs.Screen key={name} name={name}>
            {() => <Pages first={first} />}
          </Tabs.Screen>
        ),
      )}
    </Tabs.Navigator>
  )
}
