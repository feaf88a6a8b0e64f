import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { WidgetBoundary } from '@/core/components/errors/boundaries'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { LogoLoader } from '@/core/components/loaders/LogoLoader'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { forgetBackPresses, pressBackKey } from './backPresses'
import * as service from './navigationService'
import { ROUTE_RESET, ROUTE_SIGNIN } from './routeNames'

test('a double press on the back key goes back once; at the bottom the key leaves the app', () => {
  renderScreen(() => null, { routes: [ROUTE_SIGNIN, ROUTE_RESET] })
  expect(pressBackKey()).toBe(false)
  forgetBackPresses()
  act(() => service.navigate(ROUTE_SIGNIN))
  act(() => service.navigate(ROUTE_RESET))
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now())
  act(() => void pressBackKey())
  act(() => void pressBackKey())
  expect(service.getCurrentRoute()).toBe(ROUTE_SIGNIN)
  now.mockRestore()
})

test.each([true, false])('the page handles the back key unless it is loading: %s', (isLoading) => {
  const onBack = jest.fn()
  renderScreen(function Page() {
    useBackKey(onBack)
    return isLoading && <LogoLoader />
  })
  expect(pressBackKey()).toBe(true)
  expect(onBack).toHaveBeenCalledTimes(isLoading ? 0 : 1)
})

test('a widget that throws doesn’t affect its page, and a press retries it', () => {
  const quiet = jest.spyOn(console, 'error').mockImplementation(() => undefined)
  const bank: { accounts?: string[] } = {}
  const Accounts = () => <Text>{bank.accounts!.join()}</Text>
  renderScreen(() => (
    <>
      <Text>Cards</Text>
      <WidgetBoundary>
        <Accounts />
      </WidgetBoundary>
    </>
  ))
  expect(screen.getByText('Cards')).toBeTruthy()
  bank.accounts = ['Savings']
  fireEvent.press(screen.getByRole('button'))
  expect(screen.getByText('Savings')).toBeTruthy()
  quiet.mockRestore()
})

test('finds the screen before the focused one in its own stack', () => {
  const inner = { index: 1, routes: [{ name: 'Start' }, { name: 'Form' }] }
  expect(
    service.getPreviousRouteFromState({ state: { index: 1, routes: [{ name: 'Home' }, { state: inner }] } }),
  ).toEqual({ name: 'Start' })
  expect(service.getPreviousRouteFromState({ state: { index: 0, routes: [{ name: 'Home' }] } })).toEqual({
    name: 'Home',
  })
  expect(service.getPreviousRouteFromState({})).toBeUndefined()
})

test('finds the innermost route of a tree', () => {
  const tabs = { index: 1, routes: [{ routeName: 'Home' }, { routeName: 'More' }] }
  expect(service.getActiveRouteName({ index: 0, routes: [{ routeName: 'Tabs', ...tabs }] })).toBe('More')
  expect(service.getActiveRouteName(undefined)).toBeNull()
})
