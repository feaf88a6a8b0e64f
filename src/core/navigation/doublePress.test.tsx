import { fireEvent, render, screen } from '@testing-library/react-native'
import { type GestureResponderEvent, View } from 'react-native'
import { Button, type ButtonProps } from '@/core/components/buttons/Button'
import { Touchable } from '@/core/components/buttons/Touchable'
import { CustomTextInput } from '@/core/components/forms/CustomTextInput'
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
  start += 20_000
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

describe('on a slow phone or connection', () => {
  const page = (key: string, label: string, props?: Partial<ButtonProps>) => (
    <ThemeProvider theme={segmentThemes.CONV}>
      <View key={key}>
        <CustomTextInput label="Amount" />
        <Button aria-label="Button" {...props} onPress={() => pressed.push(label)}>
          {label}
        </Button>
      </View>
    </ThemeProvider>
  )

  test.each([
    ['appears', 'next', undefined],
    ['gets another label', 'first', undefined],
    ['is disabled at first', 'next', { disabled: true }],
    ['loads at first', 'next', { loading: true }],
  ])('a button that %s can’t be pressed at once where the last press was', (_, key, before) => {
    at(0)
    const { rerender } = render(page('first', 'Review'))
    press('Button', 1000)
    at(1100)
    if (before) rerender(page(key, 'Pay', before))
    at(2000)
    rerender(page(key, 'Pay'))
    press('Button', 2100)
    expect(pressed).toEqual(['Review'])
    press('Button', 2700)
    expect(pressed).toEqual(['Review', 'Pay'])
  })

  test('a press lasts until the response, even if the button is late to show that it loads', () => {
    at(0)
    const { rerender } = render(page('first', 'Pay'))
    press('Button', 1000)
    at(1900)
    rerender(page('first', 'Pay', { loading: true }))
    at(4000)
    rerender(page('first', 'Pay'))
    press('Button', 4100)
    expect(pressed).toEqual(['Pay'])
  })

  test.each([
    ['typed', () => fireEvent.changeText(screen.getByLabelText('Amount'), '5')],
    ['touched something else', () => noteRepeatedTouch({ nativeEvent: { pageX: 195, pageY: 300 } } as never)],
  ])('a button can be pressed at once after the customer has %s', (_, act) => {
    at(0)
    const { rerender } = render(page('first', 'Continue'))
    press('Button', 1000)
    rerender(page('next', 'Pay', { disabled: true }))
    at(2000)
    act()
    rerender(page('next', 'Pay'))
    press('Button', 2200)
    expect(pressed).toEqual(['Continue', 'Pay'])
  })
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
  at(8000)
  rerender(button('Pay', true))
  at(9000)
  rerender(button('Pay'))
  press('Button', 9100)
  expect(pressed).toHaveLength(4)
})
