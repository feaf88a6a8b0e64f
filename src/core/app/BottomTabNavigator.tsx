import '@/features/dashboard/tabs/texts'
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useEntitlement } from '@/core/session/useEntitlement'
import { isOzaApp } from '@/core/utils/segments'
import { TabBar } from '@/features/dashboard/tabs/TabBar'
import { tabsFor } from './tabs'

const Tabs = createBottomTabNavigator()

/** The screens that a customer has at hand all the time after signing in. */
export default function BottomTabNavigator() {
  const { isActionRestricted } = useEntitlement()
  const tabs = tabsFor(isOzaApp(), isActionRestricted).filter(({ content }) => content)
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={(props) => <TabBar {...props} tabs={tabs} />}>
      {tabs.map(({ name, content }) => (
        <Tabs.Screen key={name} name={name} component={content!} />
      ))}
    </Tabs.Navigator>
  )
}
