import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { AccessibilityInfo } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import { Page, ResultPage, rules, SelectField, Text, TextField, useForm } from '@/core/components'
import { BannerMessageView } from '@/core/components/banners/BannerMessageView'
import { Heading } from '@/core/components/titles/Heading'
import { renderScreen } from '../../../../scripts/jest/renderScreen'

jest.useFakeTimers()

const announced = () =>
  jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls.map(([text]) => text)
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))
function turnReader(isOn: boolean) {
  for (const [event, listener] of jest.mocked(AccessibilityInfo.addEventListener).mock.calls)
    if (event === 'screenReaderChanged') (listener as (isOn: boolean) => void)(isOn)
}

beforeEach(() => {
  jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear()
  jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear()
})
afterEach(() => turnReader(false))

test('an alert is read out at once, and a sum after its last change', () => {
  const Sum = () => {
    const [sum, setSum] = useState(1)
    return (
      <>
        <Text role="alert">Wrong code</Text>
        <Text aria-live="polite">{`AED ${sum}`}</Text>
        <Text onPress={() => setSum(sum * 10)}>More</Text>
      </>
    )
  }
  renderScreen(Sum)
  pass(1000)
  expect(announced()).toEqual(['Wrong code'])
  fireEvent.press(screen.getByText('More'))
  pass(100)
  fireEvent.press(screen.getByText('More'))
  pass(1000)
  expect(announced()).toEqual(['Wrong code', 'AED 100'])
})

test.each([
  ['is read out', 'Purpose', ['No purpose']],
  ['is focused, and is read out with its field', 'Name', []],
])('the first of several errors in a form %s', (_, first, expected) => {
  const Form = () => {
    const form = useForm(
      { name: first === 'Name' ? '' : 'Huda', purpose: '', place: '' },
      { name: rules.required('No name'), purpose: rules.required('No purpose'), place: rules.required('No place') },
      { keeps: false },
    )
    return (
      <Page action={{ label: 'Send', onPress: form.submit(() => undefined) }}>
        <TextField label="Name" {...form.text('name')} />
        <SelectField label="Purpose" options={[]} {...form.choice('purpose')} />
        <SelectField label="Place" options={[]} {...form.choice('place')} />
      </Page>
    )
  }
  renderScreen(Form)
  fireEvent.press(screen.getByText('Send'))
  if (first === 'Name') fireEvent(screen.getByLabelText('Name'), 'focus')
  pass(1000)
  expect(announced()).toEqual(expected)
})

test.each([
  [false, 1],
  [true, 0],
])('a banner closes after its duration unless a screen reader is on (%s)', (isOn, closed) => {
  turnReader(isOn)
  const onClose = jest.fn()
  renderScreen(() => <BannerMessageView message="Saved" onClose={onClose} />)
  pass(10_000)
  expect(onClose).toHaveBeenCalledTimes(closed)
  expect(announced()).toEqual(['Saved'])
})

test.each([
  ['its heading', () => <Page title="Transfer" heading="How much?" />, 'How much?'],
  ['the title in its header', () => <Page title="Transfer" />, 'Transfer'],
  ['its result', () => <ResultPage title="Money sent" />, 'Money sent'],
  ['a first line of its own', () => <Heading>Welcome</Heading>, 'Welcome'],
])('a screen reader starts a page with %s', (_, Tested, words) => {
  turnReader(true)
  renderScreen(Tested)
  pass(1000)
  const begun = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mock.calls.map(([view]) => view)
  let heading: ReactTestInstance | null = screen.getByText(words)
  while (heading && !begun.includes(heading.instance)) heading = heading.parent
  expect(heading).not.toBeNull()
  expect(begun).toHaveLength(1)
})
