import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { Modal, ScrollView, Text } from 'react-native'
import { noteTouch, openPhoneWindow } from '@/core/platform/phoneWindow'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { Touchable } from '@/core/components/buttons/Touchable'
import { OpenSheet } from './OpenSheet'
import { SlideUp, type SlideUpProps } from './SlideUp'

const open = (props: SlideUpProps, content = 'Content') => (
  <ThemeProvider theme={segmentThemes.CONV}>
    <SlideUp {...props}>
      <Text>{content}</Text>
    </SlideUp>
  </ThemeProvider>
)

test.each<[string, SlideUpProps, { tap: number; backKey: number }]>([
  ['an ordinary sheet', {}, { tap: 1, backKey: 1 }],
  ['a sheet that needs an answer', { dismissable: false }, { tap: 0, backKey: 0 }],
  ['a sheet with fields', { useViewInContent: true }, { tap: 0, backKey: 1 }],
])('%s: what closes it', (_case, props, closes) => {
  const onDismiss = jest.fn()
  const count = (act: () => void) => {
    onDismiss.mockClear()
    act()
    return onDismiss.mock.calls.length
  }
  render(open({ ...props, onDismiss }))
  expect({
    tap: count(() => fireEvent.press(screen.getByTestId('dismissSlideUpModal'))),
    backKey: count(() => screen.UNSAFE_getByType(Modal).props.onRequestClose?.()),
  }).toEqual(closes)
})

test('opens and closes with `visible`', () => {
  const { rerender } = render(open({ visible: false }))
  expect(screen.queryByText('Content')).toBeNull()
  rerender(open({ visible: true }))
  expect(screen.getByText('Content')).toBeTruthy()
  rerender(open({ visible: false }))
  expect(screen.queryByText('Content')).toBeNull()
})

test('the title gives way to the fields while the keyboard leaves little space', () => {
  render(open({ header: <Text>Title</Text> }))
  const scrolls = () => Boolean(within(screen.UNSAFE_getByType(ScrollView)).queryByText('Title'))
  expect(scrolls()).toBe(false)
  const layout = { height: 356 }
  fireEvent(screen.getByTestId('dismissSlideUpModal'), 'layout', { nativeEvent: { layout } })
  expect(scrolls()).toBe(true)
})

test('a closing sheet keeps what it has shown, and can’t be pressed', () => {
  const shown: (string | undefined)[] = []
  const Name = ({ name }: { name?: string }) => void shown.push(name)
  const sheet = (name?: string) => (
    <ThemeProvider theme={segmentThemes.CONV}>
      <SlideUp visible={Boolean(name)}>
        <Name name={name} />
      </SlideUp>
    </ThemeProvider>
  )
  const { rerender } = render(sheet('Sara'))
  rerender(sheet())
  expect(new Set(shown)).toEqual(new Set(['Sara']))

  const remove = jest.fn()
  rerender(
    <ThemeProvider theme={segmentThemes.CONV}>
      <OpenSheet visible={false} onGone={() => undefined}>
        <Touchable aria-label="Delete Sara" onPress={remove} />
      </OpenSheet>
    </ThemeProvider>,
  )
  fireEvent.press(screen.getByLabelText('Delete Sara'))
  expect(remove).not.toHaveBeenCalled()
})

test('the newer of two sheets shows unless it is uninvited, and a nested one shows with its parent', () => {
  const both = (second: boolean) => (
    <>
      {open({}, 'First')}
      {open({ visible: second }, 'Second')}
    </>
  )
  const { rerender } = render(both(false))
  const shown = () => screen.queryAllByText(/First|Second/).map(({ props }) => props.children)
  expect(shown()).toEqual(['First'])
  rerender(both(true))
  expect(shown()).toEqual(['Second'])
  rerender(both(false))
  expect(shown()).toEqual(['First'])
  rerender(
    <>
      {open({}, 'First')}
      {open({ uninvited: true }, 'Second')}
    </>,
  )
  expect(shown()).toEqual(['First'])
  rerender(<ThemeProvider theme={segmentThemes.CONV}>{<SlideUp>{open({}, 'Second')}</SlideUp>}</ThemeProvider>)
  expect(shown()).toEqual(['Second'])
})

test('on iOS a native window opens once the sheet is hidden, which returns after it has closed', async () => {
  jest.useFakeTimers()
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  let answer!: (picture?: string) => void
  const camera = () => {
    expect(screen.queryByText('Content')).toBeNull()
    return new Promise<string | undefined>((done) => (answer = done))
  }
  render(open({}))
  const photo = openPhoneWindow(camera)
  await pass(0)
  answer('photo')
  expect(await photo).toBe('photo')
  expect(screen.queryByText('Content')).toBeNull()
  await pass(700)
  expect(screen.getByText('Content')).toBeTruthy()
  jest.useRealTimers()
})

test('on iOS a photo that is still being fetched arrives even if the customer touches the app meanwhile', async () => {
  jest.useFakeTimers()
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  let answer!: (picture: string) => void
  render(open({}))
  const photo = openPhoneWindow(() => new Promise<string>((done) => (answer = done)), 30_000)
  await pass(0)
  await pass(4000)
  noteTouch?.()
  await pass(5000)
  expect(screen.getByText('Content')).toBeTruthy()
  answer('photo')
  expect(await photo).toBe('photo')
  jest.useRealTimers()
})
