import { act, fireEvent, screen, userEvent } from '@testing-library/react-native'
import { refetchers } from '@/core/state/defineRequest'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import CommunicationPreferencesScreen from './screens/CommunicationPreferencesScreen'
import { getComms, saveComms } from './state'

const off = { email: false, sms: false, phoneCall: false }

test.each([
  ['the bank returns no value for', {}, [off]],
  ['are known to be off', { channels: off }, []],
])('channels that %s', async (_case, preferences, saved) => {
  const { happens, sent } = renderScreen(CommunicationPreferencesScreen as never)
  await happens(getComms.success(preferences))
  await userEvent.press(screen.getByText('Save'))
  expect(sent.filter(saveComms.request.match).map(({ payload }) => payload)).toEqual(saved)
})

test('a saved choice doesn’t hide what is changed on another phone later', async () => {
  const { happens } = renderScreen(CommunicationPreferencesScreen as never)
  await happens(getComms.success({ channels: off }))
  fireEvent(screen.getByLabelText('Email'), 'valueChange', true)
  await userEvent.press(screen.getByText('Save'))
  await happens(saveComms.success({}))
  await happens(getComms.success({ channels: { ...off, email: true } }))
  act(() => refetchers.get(getComms.request.type)?.forEach((refetch) => refetch(undefined, true)))
  await happens(getComms.success({ channels: off }))
  expect(screen.getByLabelText('Email').props.value).toBe(false)
})
