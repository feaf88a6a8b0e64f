import { act, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { currentLanguage } from '@/core/i18n/texts'
import { selectLanguage } from '@/core/state/appActions'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { setupAppReadiness } from './deviceActions'
import { StartupGate } from './StartupGate'

const App = () => (
  <StartupGate>
    <Text>the app</Text>
  </StartupGate>
)

test.each([
  ['a first start', []],
  ['a start with a damaged choice', [selectLanguage('xx' as never)]],
])('%s selects the phone’s language, and shows the app when the phone’s data is loaded', (_, given) => {
  const { store, sent } = renderScreen(App, { given })
  expect(sent.map(({ type }) => type)).toEqual(
    expect.arrayContaining(['SELECT_LANGUAGE', 'GET_BIOMETRIC_INFO', 'GET_DEVICE_INFO']),
  )
  expect(store.getState().app.setup.lang).toBe('en')
  expect(screen.queryByText('the app')).toBeNull()
  act(() => {
    store.dispatch(setupAppReadiness({ biometricReady: true, deviceReady: true }))
  })
  screen.getByText('the app')
})

test('a later start keeps the chosen language', () => {
  const { sent } = renderScreen(App, { given: [selectLanguage('ar')] })
  expect(sent.map(({ type }) => type)).not.toContain('SELECT_LANGUAGE')
  expect(currentLanguage()).toBe('ar')
})
