import { fireEvent, render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { Button, type ButtonProps } from '@/core/components/buttons/Button'
import { CustomTextInput } from '@/core/components/forms/CustomTextInput'
import { ThemeProvider } from '@/core/theme/theme'
import { useCountWindow, useWindowState } from '@/core/platform/windows'
import { segmentThemes } from '@/themes/selectTheme'
import { endPress, noteSceneChange, noteTap } from './doublePress'

const pressed: string[] = []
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
const at = (time: number) => void jest.spyOn(performance, 'now').mockReturnValue(time)
/** Each tap is on the same spot. A busy phone handles it later than the finger was there. */
const press = (touched: number, handled = touched) => {
  at(handled)
  const event = { nativeEvent: { pageX: 195, pageY: 780, timestamp: touched } }
  fireEvent.press(screen.getByLabelText('Button'), event)
  noteTap(event as never)
}

beforeEach(() => {
  pressed.length = 0
  endPress()
  at(0)
})
afterEach(() => jest.restoreAllMocks())

test.each([
  ['appears', 'review', undefined],
  ['gets another label', 'form', undefined],
  ['is disabled at first', 'review', { disabled: true }],
  ['loads at first', 'review', { loading: true }],
])('a button that %s ignores presses where the last one was, until it can have been read', (_, key, before) => {
  const { rerender } = render(page('form', 'Review'))
  press(1000)
  at(1100)
  if (before) rerender(page(key, 'Pay', before))
  at(3000)
  rerender(page(key, 'Pay'))
  press(3100)
  press(3500, 6000)
  expect(pressed).toEqual(['Review'])
  press(7000)
  expect(pressed).toEqual(['Review', 'Pay'])
})

test.each([
  ['however many hurried presses there are', 250, ['Review']],
  ['but hears who presses again because nothing has happened', 450, ['Review', 'Pay']],
])('the next page ignores a double press, %s', (_, pause, expected) => {
  const { rerender } = render(page('form', 'Review'))
  press(1000)
  at(1100)
  rerender(page('review', 'Pay'))
  for (let time = 1000 + pause; time < 2000; time += pause) press(time)
  expect(pressed).toEqual(expected)
})

test('a price that a press has loaded must be read before the next press', () => {
  const { rerender } = render(page('review', 'Pay'))
  press(1000)
  rerender(page('review', 'Pay', { loading: true }))
  at(6000)
  rerender(page('review', 'Pay'))
  press(6100)
  expect(pressed).toEqual(['Pay'])
})

test('a tap on a button that isn’t ready yet begins a press', () => {
  const { rerender } = render(page('review', 'Pay', { loading: true }))
  press(5000)
  at(5100)
  rerender(page('review', 'Pay'))
  press(5200)
  expect(pressed).toEqual([])
})

test('a button that has heard a press hears the next ones, too, e.g. on a stepper', () => {
  render(page('form', 'More'))
  noteSceneChange()
  for (const time of [500, 650, 750]) press(time)
  expect(pressed).toEqual(['More', 'More', 'More'])
})

test('a double press on a sheet doesn’t reach the page below', () => {
  render(page('form', 'Pay'))
  press(1000)
  at(5000)
  noteSceneChange()
  press(5400)
  expect(pressed).toEqual(['Pay'])
})

test('the page below a sheet can be pressed 0.8 seconds after the sheet began to close', () => {
  jest.useFakeTimers()
  const Sheet = ({ isWanted = true, isVisible = true }) => {
    useWindowState(isWanted)
    useCountWindow(isVisible)
    return page('form', 'Continue')
  }
  const { rerender } = render(<Sheet />)
  press(1000)
  at(1100)
  rerender(<Sheet isWanted={false} />)
  at(1400)
  rerender(<Sheet isWanted={false} isVisible={false} />)
  jest.runAllTimers()
  press(1500)
  expect(pressed).toEqual(['Continue'])
  press(1950)
  expect(pressed).toEqual(['Continue', 'Continue'])
  jest.useRealTimers()
})

test.each([
  ['typed', () => fireEvent.changeText(screen.getByLabelText('Amount'), '5')],
  ['touched something else', () => noteTap({ nativeEvent: { pageX: 195, pageY: 300 } } as never)],
])('a button can be pressed as soon as it is ready after the customer has %s', (_, act) => {
  const { rerender } = render(page('form', 'Continue'))
  press(1000)
  rerender(page('next', 'Pay', { disabled: true }))
  at(3000)
  act()
  rerender(page('next', 'Pay'))
  press(3200)
  expect(pressed).toEqual(['Continue', 'Pay'])
})

test('quick presses on Back go back page after page', () => {
  const { rerender } = render(page('review', 'Back from the review', { isRepeatable: true }))
  press(1000)
  rerender(page('amount', 'Back from the amount', { isRepeatable: true }))
  press(1300)
  expect(pressed).toEqual(['Back from the review', 'Back from the amount'])
})
