import { screen, userEvent } from '@testing-library/react-native'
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
