import { act, fireEvent, screen, userEvent } from '@testing-library/react-native'
import { refetchers } from '@/core/state/defineRequest'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import TransactionAlertsScreen from './screens/TransactionAlertsScreen'
import {
  fetchTransactionAlertPreferences as fetchAlerts,
  updateTransactionAlertPreferences as saveAlerts,
} from './state'

const alerts = (enabled: boolean) => ({ preferences: [{ groupId: 'SALCREDITTXN_SMS', channel: 'SMS', enabled }] })

test('a saved alert doesn’t hide what is changed on another phone later, and an unsaved one stays', async () => {
  const { happens } = renderScreen(TransactionAlertsScreen)
  const isOn = () => screen.getByRole('switch').props.value
  const refetchSilently = async (enabled: boolean) => {
    act(() => refetchers.get(fetchAlerts.request.type)?.forEach((refetch) => refetch(undefined, true)))
    await happens(fetchAlerts.success({ ...alerts(enabled), creditThreshold: 5 }))
  }
  await happens(fetchAlerts.success(alerts(false)))
  fireEvent(screen.getByRole('switch'), 'valueChange', true)
  await refetchSilently(false)
  expect(isOn()).toBe(true)
  await userEvent.press(screen.getByText('Save'))
  await happens(saveAlerts.success({ status: 'success' }))
  await happens(fetchAlerts.success(alerts(true)))
  await refetchSilently(false)
  expect(isOn()).toBe(false)
})
