import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Modal, Text } from 'react-native'
import { Provider } from 'react-redux'
import { legacy_createStore as createStore } from 'redux'
import { combineReducers } from '@/core/state/combineReducers'
import '@/core/i18n/coreTexts'
import { addTexts } from '@/core/i18n/texts'
import { errorReducer } from '@/core/state/errorReducer'
import { errorFound, type Notice } from '@/core/state/globalActions'
import { SlideUp } from '@/core/components/sheets/SlideUp'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { Banner } from './Banner'
import { errorFloatingMessage, successFloatingMessage } from './floatingMessages'
import { OverlayHost } from './Overlay'

jest.useFakeTimers()

const apiCodes = {
  'TS-1': 'Your card has expired.',
  'TS-2': 'Too many tries.',
  'TS-2-subtext': 'Wait for an hour.',
  'BN-4008': 'Answered by the form.',
}
addTexts({ en: { codes: { apiCodes } }, ar: {} })

function show(props: ComponentProps<typeof Banner> = {}) {
  const store = createStore(combineReducers({ errorReducer }))
  const banner = (more: typeof props) => (
    <Provider store={store}>
      <ThemeProvider theme={segmentThemes.CONV}>
        <Banner {...props} {...more} />
      </ThemeProvider>
    </Provider>
  )
  const { rerender } = render(banner({}))
  return {
    store,
    change: (more: typeof props) => rerender(banner(more)),
    post: (notice: Notice) => act(() => void store.dispatch(errorFound(notice))),
  }
}
const shown = () => screen.queryByLabelText('Close') !== null

test.each<[string, Notice, string | undefined]>([
  ['a code with a message', { errorCode: 'TS-1', errorDescription: 'SQL error at line 5' }, 'Your card has expired.'],
  ['a code with a sub-text, which a message screen shows', { errorCode: 'TS-2' }, undefined],
  ['a code that a form handles', { errorCode: 'BN-4008' }, undefined],
  ['a code without texts', { errorCode: 'TS-9' }, undefined],
  ['a posted message', { newError: true, message: 'Not sent.' }, 'Not sent.'],
  ['a cleared notice', {}, undefined],
])('for %s', (_case, notice, text) => {
  show({ duration: 5 }).post(notice)
  expect(shown()).toBe(text !== undefined)
  if (text) expect(screen.getByText(text)).toBeTruthy()
})

test('shows each message for its duration, and then clears it', () => {
  const { store } = show({ duration: 5 })
  act(() => successFloatingMessage(store.dispatch))
  expect(screen.getByText('Default Message')).toBeTruthy()
  act(() => jest.advanceTimersByTime(4000))
  for (let tries = 0; tries < 2; tries++) {
    act(() => errorFloatingMessage(store.dispatch, 'Not sent.'))
    act(() => jest.advanceTimersByTime(4000))
    expect(screen.getByText('Not sent.')).toBeTruthy()
  }
  act(() => jest.advanceTimersByTime(1000))
  expect(shown()).toBe(false)
  expect(store.getState().errorReducer.error).toEqual({})
})

test('shows a new message after the last one was closed by hand', () => {
  const { store } = show({ duration: 5 })
  act(() => errorFloatingMessage(store.dispatch, 'First'))
  fireEvent.press(screen.getByLabelText('Close'))
  expect(shown()).toBe(false)
  act(() => errorFloatingMessage(store.dispatch, 'Second'))
  expect(screen.getByText('Second')).toBeTruthy()
})

test('a message that closes while the next one is posted leaves that one open', () => {
  const { store } = show({ duration: 5 })
  act(() => errorFloatingMessage(store.dispatch, 'Not sent.'))
  act(() => {
    successFloatingMessage(store.dispatch, 'Sent.')
    jest.advanceTimersByTime(5000)
  })
  expect(screen.getByText('Sent.')).toBeTruthy()
})

test("a screen's own success message isn't shown for a failed request", () => {
  const { post, change } = show({ variant: 'success', leftText: 'Saved', duration: 1.5 })
  post({ errorCode: 'TS-1' })
  expect(shown()).toBe(false)
  change({ visible: true })
  expect(screen.getByText('Saved')).toBeTruthy()
  act(() => jest.advanceTimersByTime(1500))
  expect(shown()).toBe(false)
})

test('is shown over an open sheet, and over the page again after the sheet has closed', () => {
  const store = createStore(combineReducers({ errorReducer }))
  const page = (isOpen: boolean) => (
    <Provider store={store}>
      <ThemeProvider theme={segmentThemes.CONV}>
        <OverlayHost>
          <Banner duration={5} />
          <SlideUp visible={isOpen}>
            <Text>Sheet</Text>
          </SlideUp>
        </OverlayHost>
      </ThemeProvider>
    </Provider>
  )
  const { rerender } = render(page(true))
  act(() => errorFloatingMessage(store.dispatch, 'Not sent.'))
  expect(within(screen.UNSAFE_getByType(Modal)).getByText('Not sent.')).toBeTruthy()
  expect(screen.getAllByText('Not sent.')).toHaveLength(1)
  rerender(page(false))
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull()
  expect(screen.getByText('Not sent.')).toBeTruthy()
})
