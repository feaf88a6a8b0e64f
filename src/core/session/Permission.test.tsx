import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { ActionKeys } from './actionKeys'
import { Allow, Permission } from './Permission'
import { selectSession } from './sessionActions'
import { useSession } from './useSession'

const key = ActionKeys.CARDS_APPLY

const Page = () => (
  <>
    <Permission restrictKeys={[key]} emptyChildren={<Text>no cards</Text>}>
      <Text>cards</Text>
    </Permission>
    <Permission restrictKeys={[]}>
      <Text>free</Text>
    </Permission>
    <Permission>
      <Text>unnamed</Text>
    </Permission>
  </>
)

test('a feature is hidden while the bank withholds it, and always without keys', () => {
  const { store } = renderScreen(Page, { given: [selectSession({ restrictedActions: [key] })] })
  expect(screen.queryByText('cards')).toBeNull()
  screen.getByText('no cards')
  screen.getByText('free')
  act(() => {
    store.dispatch(selectSession({ restrictedActions: [] }))
  })
  screen.getByText('cards')
  expect(screen.queryByText('unnamed')).toBeNull()
})

test.each([
  [['BLOCK'], 'block'],
  [['PAY'], 'nothing'],
  [undefined, 'nothing'],
])('a product that allows %j shows %s', (allowedKeys, shown) => {
  renderScreen(() => (
    <Allow allowedKeys={allowedKeys} itemKey="BLOCK" fallback={<Text>nothing</Text>}>
      <Text>block</Text>
    </Allow>
  ))
  screen.getByText(shown)
})

test('saving a session clears the sign-in’s data, and merges the new fields into the old', () => {
  const Saver = () => {
    const { saveSession } = useSession()
    return <Text onPress={() => saveSession({ loginID: 'sara' })}>save</Text>
  }
  const { store, sent } = renderScreen(Saver, {
    given: [{ type: 'SIGN_IN_SUCCESS', payload: { authenticated: true } }, selectSession({ fullName: 'Sara' })],
  })
  fireEvent.press(screen.getByText('save'))
  expect(sent.map(({ type }) => type)).toEqual(['SIGN_IN_CLEAR', 'PRE_AUTH_CLEAR', 'SELECT_SESSION_INFO'])
  const { signIn, sessionInfo } = store.getState().auth
  expect([signIn.response, sessionInfo.selectedItem]).toEqual([null, { fullName: 'Sara', loginID: 'sara' }])
})
