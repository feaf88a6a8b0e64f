import type { CheckedRoute } from '@/core/navigation/screenProps'
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { navigate } from '@/core/navigation/navigationService'
import { ActionKeys } from '@/core/session/actionKeys'
import { TabBar } from '@/features/dashboard/tabs/components/TabBar'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { tabsFor } from './tabs'

const namesFor = (isOza: boolean, withheld: string[]) =>
  tabsFor(isOza, (key) => withheld.includes(key)).flatMap(({ name, isUnlisted }) => (isUnlisted ? [] : name))

test.each([
  [
    'without the older transfers and payments',
    false,
    [ActionKeys.MONEYTRANSFERS_VIEW, ActionKeys.BILLPAYMENTS_VIEW],
    ['Dashboard', 'newmoneytransfer', 'referAndEarn', 'vevo', 'more'],
  ],
  ['of a child of the digital brand', true, [], ['Dashboard', 'goals', 'tasks', 'myaccount', 'more']],
  ['of a child without tasks', true, [ActionKeys.PIMCHILD_TASKS_VIEW], ['Dashboard', 'goals', 'myaccount', 'more']],
  [
    'of an adult of the digital brand',
    true,
    [ActionKeys.PIMCHILD_DASHBOARD_VIEW],
    ['Dashboard', 'moneytransfer', 'newmoneytransfer', 'referAndEarn', 'vevo', 'payments', 'more'],
  ],
])('the tabs %s', (_, isOza, withheld, names) => expect(namesFor(isOza, withheld)).toEqual(names))

test('everybody but the digital brand’s customers has the classic home', () => {
  const homeOf = (isOza: boolean, withheld: string[]) => tabsFor(isOza, (key) => withheld.includes(key))[0]
  const classic = homeOf(false, [])
  expect(homeOf(true, [ActionKeys.PIMCHILD_DASHBOARD_VIEW, ActionKeys.OFFERSDASHBOARD_VIEW])).toBe(classic)
  expect(homeOf(true, [ActionKeys.PIMCHILD_DASHBOARD_VIEW])).not.toBe(classic)
})

const Stack = createStackNavigator()
const Tabs = createBottomTabNavigator()
const Page = ({ route }: { route: { name: string } }) => <Text>{`screen ${route.name}`}</Text>

const journeyOf = (name: string) => () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={`${name} first`} component={Page} />
    <Stack.Screen name={`${name} second`} component={Page} />
  </Stack.Navigator>
)
const contents = { moneytransfer: journeyOf('transfer'), payments: journeyOf('payment') }

const Bar = () => {
  const tabs = tabsFor(false, () => false).filter(({ name }) => name in contents)
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={(props) => <TabBar {...props} tabs={tabs} />}>
      {Object.entries(contents).map(([name, component]) => (
        <Tabs.Screen key={name} name={name} component={component} />
      ))}
    </Tabs.Navigator>
  )
}

test('a press resets the transfers tab, but not the payments tab', async () => {
  renderScreen(Bar)
  const press = (name: string) => fireEvent.press(screen.getByRole('tab', { name }))
  const go = (tab: 'payments' | 'moneytransfer', name: string) =>
    act(() => void navigate(tab as CheckedRoute, { screen: name, initial: false }))

  go('payments', 'payment second')
  await screen.findByText('screen payment second')
  go('moneytransfer', 'transfer second')
  await screen.findByText('screen transfer second')
  press('Pay')
  await screen.findByText('screen payment second')
  press('Transfer')
  await screen.findByText('screen transfer first')
  expect(screen.getByRole('tab', { name: 'Transfer' })).toBeSelected()
  press('Pay')
  await screen.findByText('screen payment second')
})
