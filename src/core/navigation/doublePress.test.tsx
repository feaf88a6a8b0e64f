import { fireEvent, render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { InputLock } from './inputLock'

const pressed: string[] = []
const page = (label: string, repeats = false) => (
  <View>
    <InputLock key={label}>
      <Touchable aria-label={label} repeats={repeats} onPress={() => pressed.push(label)} />
    </InputLock>
  </View>
)
const finger = { nativeEvent: { pageX: 195, pageY: 780 } }
const press = (label: string, time: number) => {
  jest.spyOn(Date, 'now').mockReturnValue(time)
  fireEvent.press(screen.getByLabelText(label), finger)
}
afterEach(() => {
  pressed.length = 0
  jest.restoreAllMocks()
})

test('two quick presses on a button don’t also press what has taken its place', () => {
  const { rerender } = render(page('Review'))
  press('Review', 1000)
  press('Review', 1200)
  rerender(page('Confirm'))
  press('Confirm', 1400)
  press('Confirm', 1600)
  expect(pressed).toEqual(['Review', 'Review'])
  press('Confirm', 2600)
  expect(pressed).toEqual(['Review', 'Review', 'Confirm'])
})

test('the back arrow can be pressed quickly on one page after another', () => {
  const { rerender } = render(page('Back from the review', true))
  press('Back from the review', 5000)
  rerender(page('Back from the amount', true))
  press('Back from the amount', 5300)
  expect(pressed).toEqual(['Back from the review', 'Back from the amount'])
})
