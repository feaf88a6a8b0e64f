import { act, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { selectSession } from '@/core/session/sessionActions'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { Entitled } from './Entitled'
import { registerJourneys, journey, screen as declare } from './screens'

registerJourneys([
  journey('signedIn', undefined, {
    deposit: declare({ entry: true, needs: 'Deposits_Apply' }),
    help: declare({ entry: true, needs: null }),
  }),
  journey('always', undefined, { branches: declare({ entry: true, needs: 'Services_AtmBranchLocator_View' }) }),
])

const all = ['Deposits_Apply', 'Services_AtmBranchLocator_View']
test.each([
  ['deposit', [], 'The page'],
  ['deposit', all, /isn’t available for your account/],
  ['deposit', undefined, /isn’t available for your account/],
  ['help', all, 'The page'],
  ['branches', all, /isn’t available for your account/],
  ['branches', undefined, 'The page'],
])('the page %s while %j is withheld: %s', async (name, restrictedActions, shown) => {
  const Page = () => (
    <Entitled name={name}>
      <Text>The page</Text>
    </Entitled>
  )
  renderScreen(Page, { given: [selectSession({ restrictedActions })] })
  await act(async () => undefined)
  screen.getByText(shown)
})
