import { fireEvent, render, screen } from '@testing-library/react-native'
import { Pressable, Text } from 'react-native'
import { createStore, type UnknownAction } from 'redux'
import { shareStore } from '@/core/state/store'
import { captureEvents } from './analyticsActions'
import { withAnalytics } from './withAnalytics'

jest.mock('@/core/navigation/navigationService', () => ({ getCurrentRoute: () => 'A_B' }))

const steps: string[] = []
type Props = { children?: React.ReactNode; onPress?: () => void; onSelect?: () => void }
const Control = withAnalytics()(({ children, onPress, onSelect }: Props) => (
  <Pressable onPress={onPress ?? onSelect}>
    <Text>{children}</Text>
  </Pressable>
))

beforeEach(() => {
  steps.length = 0
  shareStore(
    createStore((state: object = {}, action: UnknownAction) => {
      if (captureEvents.match(action)) for (const { eventName } of action.payload) steps.push(eventName ?? '')
      return state
    }),
  )
})

const press = () => steps.push('pressed')
test.each([
  ['by its label', { children: 'Submit', onPress: press }, ['VM_A_B_Submit', 'Submit', 'pressed']],
  ['by its id', { children: 'Submit', analyticsId: 'Pay', onPress: press }, ['VM_A_B_Pay', 'Pay', 'pressed']],
  ['not by its label, if disabled,', { children: 'Submit', disableAnalytics: true, onPress: press }, ['pressed']],
  ['when it only selects', { children: 'Submit', onSelect: press }, ['VM_A_B_Submit', 'Submit', 'pressed']],
  ['without a handler', { children: 'Submit' }, ['VM_A_B_Submit', 'Submit']],
])('reports a tap %s before it is handled', (_case, props, expected) => {
  render(<Control {...props} />)
  fireEvent.press(screen.getByText('Submit'))
  expect(steps).toEqual(expected)
})
