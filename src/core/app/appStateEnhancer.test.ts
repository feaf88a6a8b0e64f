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
  ['a system overlay comes and goes', ['inactive', 'active'], [FOREGROUND, INACTIVE]],
  [
    'the app is left and opened again',
    ['inactive', 'background', 'active'],
    [FOREGROUND, INACTIVE, BACKGROUND, FOREGROUND],
  ],
  ['the same state is reported twice', ['background', 'background'], [FOREGROUND, BACKGROUND]],
  ['an unknown state is reported', ['extension', 'active'], [FOREGROUND, FOREGROUND]],
])('dispatches the right actions when %s', (_case, states, expected) => {
  jest.useFakeTimers()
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
