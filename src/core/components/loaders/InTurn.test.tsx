import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Awaited, InTurn } from './InTurn'

const Page = ({ first, second }: { first?: string; second?: string }) => (
  <InTurn meanwhile={<Text>more to come</Text>}>
    {first ? <Text>{first}</Text> : <Awaited patience={1000} />}
    {second ? <Text>{second}</Text> : <Awaited patience={1000} />}
    <Text>foot</Text>
  </InTurn>
)
const texts = () => screen.queryAllByText(/./, { includeHiddenElements: false }).map((one) => one.props.children)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('nothing is shown below a pending part, and what was shown stays', () => {
  render(<Page second="cards" />)
  expect(texts()).toEqual(['more to come'])
  screen.rerender(<Page first="accounts" />)
  expect(texts()).toEqual(['accounts', 'more to come'])
  screen.rerender(<Page first="accounts" second="cards" />)
  expect(texts()).toEqual(['accounts', 'cards', 'foot'])
  screen.rerender(<Page second="cards" />)
  expect(texts()).toEqual(['cards', 'foot'])
})

test('a missing response delays the page only for a limited time', () => {
  render(<Page second="cards" />)
  act(() => void jest.advanceTimersByTime(1000))
  expect(texts()).toEqual(['cards', 'foot'])
})
