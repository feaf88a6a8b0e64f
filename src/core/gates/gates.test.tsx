import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { legacy_createStore as createStore } from 'redux'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { combineReducers } from '@/core/state/combineReducers'
import '@/core/i18n/coreTexts'
import { forgetBackPresses, pressBackKey } from '@/core/navigation/backPresses'
import { isInternetReachable, type NetworkState, onNetworkChange } from '@/core/platform/netinfo'
import { clearMaintenanceCheck, getMaintenanceReducer, maintenanceCheckResponse } from '@/core/session/maintenance'
import { errorReducer } from '@/core/state/errorReducer'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { AppErrorBoundary } from './AppErrorBoundary'
import { MaintenanceGate } from './MaintenanceGate'
import { NetworkGate } from './NetworkGate'

jest.mock('@/core/platform/netinfo')
jest.mock('@/core/platform/restart', () => ({ restartApp: jest.fn() }))
jest.useFakeTimers()

function Journey() {
  const [taps, setTaps] = useState(0)
  useBackKey(() => setTaps(0))
  return <Text onPress={() => setTaps(taps + 1)}>{`taps: ${taps}`}</Text>
}

/** Whether the key leaves the app. */
function pressBack() {
  forgetBackPresses()
  let stays = false
  act(() => {
    stays = pressBackKey()
  })
  return !stays
}

function show(gates: React.ReactNode) {
  const store = createStore(
    combineReducers({ auth: combineReducers({ appMaintenance: getMaintenanceReducer() }), errorReducer }),
  )
  render(
    <Provider store={store}>
      <ThemeProvider theme={segmentThemes.CONV}>{gates}</ThemeProvider>
    </Provider>,
  )
  return store
}

test('the app is hidden while offline, until a check succeeds, and keeps its state', async () => {
  show(
    <NetworkGate>
      <Journey />
    </NetworkGate>,
  )
  const report = (type: string, isConnected: boolean) =>
    act(() => jest.mocked(onNetworkChange).mock.lastCall?.[0]({ type, isConnected } as NetworkState))
  const check = async (reachable: boolean) => {
    jest.mocked(isInternetReachable).mockResolvedValue(reachable)
    fireEvent.press(screen.getByText('Check again'))
    await act(() => jest.advanceTimersByTimeAsync(2000))
  }

  fireEvent.press(screen.getByText('taps: 0'))
  report('none', false)
  expect(screen.queryByText('taps: 1')).toBeNull()
  report('wifi', true)
  expect(screen.getByText('You’re offline')).toBeTruthy()
  expect(pressBack()).toBe(false)
  await check(false)
  expect(screen.getByText('There is still no internet connection')).toBeTruthy()
  await check(true)
  expect(screen.getByText('taps: 1')).toBeTruthy()
  expect(screen.queryByText('You’re offline')).toBeNull()
})

test('only maintenance with severity WARNING replaces the app', () => {
  const store = show(
    <MaintenanceGate>
      <Journey />
    </MaintenanceGate>,
  )
  const open = () => screen.queryByText(/taps/) !== null
  act(() => void store.dispatch(maintenanceCheckResponse({ severity: 'INFO', message: 'Tonight.' })))
  expect(open()).toBe(true)
  act(() => void store.dispatch(maintenanceCheckResponse({ severity: 'Warning', message: 'Until 6 am.' })))
  expect(open()).toBe(false)
  expect(screen.getByText('Until 6 am.')).toBeTruthy()
  expect(pressBack()).toBe(false)
  act(() => void store.dispatch(clearMaintenanceCheck()))
  expect(open()).toBe(true)
})

test('after a render error the customer can restart the app', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const Broken = () => {
    throw new Error('no such account')
  }
  show(
    <AppErrorBoundary>
      <Broken />
    </AppErrorBoundary>,
  )
  expect(screen.getByText('Restart the app')).toBeTruthy()
  expect(screen.queryByText(/no such account/)).toBeNull()
  expect(pressBack()).toBe(false)
})
