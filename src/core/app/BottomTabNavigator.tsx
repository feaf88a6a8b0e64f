import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { Platform } from 'react-native'
import { useEntitlement } from '@/core/session/useEntitlement'
import { isOzaApp } from '@/core/utils/segments'
import { TabBar } from '@/features/dashboard/tabs/components/TabBar'
import { tabsFor } from './tabs'
import '@/features/dashboard/relationship/texts'
import '@/features/dashboard/tabs/texts'

const Tabs = createBottomTabNavigator()

/** Browsers would still lead the keyboard through the tabs that are out of sight; phones take them off the screen. */
const options = ({ navigation }: { navigation: { isFocused: () => boolean } }): BottomTabNavigationOptions => ({
  headerShown: false,
  sceneStyle: Platform.OS === 'web' && !navigation.isFocused() ? { display: 'none' } : undefined,
})

/** The screens that a customer has at hand all the time after signing in. */
export default function BottomTabNavigator() {
  const { isActionRestricted } = useEntitlement()
  const tabs = tabsFor(isOzaApp(), isActionRestricted).filter(({ content }) => content)
  return (
    <Tabs.Navigator screenOptions={options} tabBar={(props) => <TabBar {...props} tabs={tabs} />}>
      {tabs.map(({ name, content }) => (
        <Tabs.Screen key={name} name={name} component={content!} />
      ))}
    </Tabs.Navigator>
  )
}
