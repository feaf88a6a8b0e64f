import { fireEvent, render, screen } from '@testing-library/react-native'
import { type GestureResponderEvent, View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { noteRepeatedTouch } from './doublePress'
import { InputLock } from './inputLock'

const pressed: string[] = []
const page = (label: string, place?: string) => (
  <View>
    <InputLock key={label}>
      <Touchable aria-label={label} place={place} onPress={() => pressed.push(label)} />
    </InputLock>
  </View>
)
const finger = { nativeEvent: { pageX: 195, pageY: 780 } }
let start = 0
/** The milliseconds since the start of the test. */
const at = (time: number) => void jest.spyOn(Date, 'now').mockReturnValue(start + time)
const press = (label: string, time: number) => {
  at(time)
  fireEvent.press(screen.getByLabelText(label), finger)
}
beforeEach(() => {
  pressed.length = 0
  start += 10_000
})
afterEach(() => jest.restoreAllMocks())

test('two quick presses on a button don’t also press what has taken its place', () => {
  const { rerender } = render(page('Review'))
  press('Review', 0)
  press('Review', 200)
  rerender(page('Confirm'))
  press('Confirm', 600)
  press('Confirm', 1000)
  expect(pressed).toEqual(['Review', 'Review'])
  press('Confirm', 2000)
  expect(pressed).toEqual(['Review', 'Review', 'Confirm'])
})

test('on a slow phone, a button can’t be pressed as soon as it appears where the last press was', () => {
  const button = (label: string) => (
    <ThemeProvider theme={segmentThemes.CONV}>
      <Button key={label} aria-label={label} onPress={() => pressed.push(label)}>
        {label}
      </Button>
    </ThemeProvider>
  )
  at(0)
  const { rerender } = render(button('Review'))
  press('Review', 1000)
  at(2000)
  rerender(button('Pay'))
  press('Pay', 2100)
  expect(pressed).toEqual(['Review'])
  press('Pay', 2700)
  expect(pressed).toEqual(['Review', 'Pay'])
})

test('touches that press nothing continue a press, until the page below has come back', () => {
  const { rerender } = render(page('I agree'))
  press('I agree', 0)
  for (const time of [300, 600, 900]) {
    at(time)
    noteRepeatedTouch(finger as GestureResponderEvent)
  }
  rerender(page('Pay'))
  press('Pay', 1200)
  expect(pressed).toEqual(['I agree'])
})

test('the back arrow can be pressed quickly on one page after another', () => {
  const { rerender } = render(page('Back from the review', 'back'))
  press('Back from the review', 0)
  rerender(page('Back from the amount', 'back'))
  press('Back from the amount', 300)
  expect(pressed).toEqual(['Back from the review', 'Back from the amount'])
})

test('a double press counts once if it changes its button, or makes it load', () => {
  const button = (label: string, loading = false) => (
    <ThemeProvider theme={segmentThemes.CONV}>
      <Button aria-label="Button" loading={loading} onPress={() => pressed.push(label)}>
        {label}
      </Button>
    </ThemeProvider>
  )
  at(0)
  const { rerender } = render(button('Review'))
  press('Button', 0)
  rerender(button('Pay'))
  press('Button', 450)
  expect(pressed).toEqual(['Review'])

  // The price is checked, and has changed.
  press('Button', 1500)
  rerender(button('Pay', true))
  at(3000)
  rerender(button('Pay'))
  press('Button', 3100)
  expect(pressed).toEqual(['Review', 'Pay'])
  press('Button', 4000)
  expect(pressed).toEqual(['Review', 'Pay', 'Pay'])

  // Nobody has pressed what loads by itself.
  at(6000)
  rerender(button('Pay', true))
  at(7000)
  rerender(button('Pay'))
  press('Button', 7100)
  expect(pressed).toHaveLength(4)
})
