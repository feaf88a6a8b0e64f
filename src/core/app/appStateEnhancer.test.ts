import { AppState } from 'react-native'
import { legacy_createStore as createStore } from 'redux'
import { appStateEnhancer } from './appStateEnhancer'

jest.mock('react-native', () => ({ AppState: { currentState: 'active', addEventListener: jest.fn() } }))

const { FOREGROUND, BACKGROUND, INACTIVE } = {
  FOREGROUND: 'APP_STATE_FOREGROUND',
  BACKGROUND: 'APP_STATE_BACKGROUND',
  INACTIVE: 'APP_STATE_INACTIVE',
}

test.each([
  ['an iPhone opens the app', ['inactive', 'inactive', 'active'], [INACTIVE, FOREGROUND]],
  ['an iPhone opens it from the background', ['background', 'inactive', 'active'], [BACKGROUND, INACTIVE, FOREGROUND]],
  ['a system overlay comes and goes', ['active', 'inactive', 'active'], [FOREGROUND, INACTIVE]],
  [
    'the app is left and opened again',
    ['active', 'inactive', 'background', 'active'],
    [FOREGROUND, INACTIVE, BACKGROUND, FOREGROUND],
  ],
  ['the same state is reported twice', ['active', 'background', 'background'], [FOREGROUND, BACKGROUND]],
  ['an unknown state is reported', ['active', 'extension', 'active'], [FOREGROUND, FOREGROUND]],
])('dispatches the right actions when %s', (_case, [first, ...states], expected) => {
  jest.useFakeTimers()
  AppState.currentState = first!
  const types: string[] = []
  createStore((_state, { type }) => {
    if (type.startsWith('APP_STATE')) types.push(type)
    return null
  }, appStateEnhancer())
  jest.runAllTimers()
  const [, report] = jest.mocked(AppState.addEventListener).mock.lastCall!
  for (const state of states) report(state as never)
  expect(types).toEqual(expected)
})
