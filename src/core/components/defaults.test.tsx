import { fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentProps, type ReactElement, useState } from 'react'
import { ScrollView, Text, TextInput } from 'react-native'
import { Provider } from 'react-redux'
import { legacy_createStore as createStore } from 'redux'
import '@/core/i18n/coreTexts'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { CheckField, ListPage, Page, PageFooter, rules, Sheet, TextField, useForm } from '.'
import { EdgedScroll, hiddenEnds } from './layouts/EdgedScroll'

const store = createStore((state = {}) => state)

const show = (element: ReactElement) =>
  render(element, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <ThemeProvider theme={segmentThemes.CONV}>{children}</ThemeProvider>
      </Provider>
    ),
  })

const press = (name: string) => fireEvent.press(screen.getByText(name))
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Email'), text)

describe('a form', () => {
  function Form({ send }: { send: (values: object) => string | undefined }) {
    const form = useForm(
      { email: '', agreed: false },
      { email: [rules.required(), rules.email('No address')], agreed: rules.required('Please agree') },
      { keeps: false },
    )
    const submit = form.submit((values) => {
      const refusal = send(values)
      if (refusal) form.refuse('email', refusal)
    })
    return (
      <Page>
        <TextField label="Email" {...form.text('email')} />
        <CheckField label="Agreed" {...form.choice('agreed')} />
        <PageFooter action={{ label: 'Send', onPress: submit }} />
      </Page>
    )
  }

  test('shows no error during the first input, but after the field has lost the focus', () => {
    show(<Form send={jest.fn()} />)
    type('sara@')
    expect(screen.queryByText('No address')).toBeNull()
    fireEvent(screen.getByLabelText('Email'), 'blur')
    expect(screen.getByText('No address')).toBeTruthy()
    expect(screen.queryByText('Please agree')).toBeNull()
  })

  test('shows no error for a field that is only required from the second step on', () => {
    function Steps() {
      const [asksName, setAsksName] = useState(false)
      const form = useForm(
        { email: '', name: '' },
        { email: rules.required(), name: asksName ? rules.required() : [] },
        { keeps: false },
      )
      return (
        <Page action={{ label: 'Next', onPress: form.submit(() => setAsksName(true)) }}>
          <TextField label="Email" {...form.text('email')} />
          {asksName && <TextField label="Name" {...form.text('name')} />}
        </Page>
      )
    }
    show(<Steps />)
    type('sara@example.com')
    press('Next')
    expect(screen.queryByText('This is required')).toBeNull()
    press('Next')
    expect(screen.getByText('This is required')).toBeTruthy()
  })

  test('shows the errors of both forms of a page after one press', () => {
    const send = jest.fn()
    function TwoForms() {
      const form = useForm({ email: '' }, { email: rules.required() }, { keeps: false })
      const consents = useForm({ agreed: false }, { agreed: rules.required('Please agree') }, { keeps: false })
      return (
        <Page action={{ label: 'Send', onPress: form.submit(consents.submit(send)) }}>
          <TextField label="Email" {...form.text('email')} />
          <CheckField label="Agreed" {...consents.choice('agreed')} />
        </Page>
      )
    }
    show(<TwoForms />)
    press('Send')
    expect(screen.getByText('This is required')).toBeTruthy()
    expect(screen.getByText('Please agree')).toBeTruthy()
    press('Agreed')
    press('Send')
    expect(send).not.toHaveBeenCalled()
    type('sara@example.com')
    press('Send')
    expect(send).toHaveBeenCalledTimes(1)
  })

  test('sends only valid values, and shows a refusal under its field until the value changes', () => {
    const send = jest.fn().mockReturnValue('Taken')
    show(<Form send={send} />)
    press('Send')
    expect(screen.getByText('This is required')).toBeTruthy()
    expect(screen.getByText('Please agree')).toBeTruthy()

    type('sara@example.com')
    press('Agreed')
    press('Send')
    expect(send.mock.calls).toEqual([[{ email: 'sara@example.com', agreed: true }]])
    expect(screen.getByText('Taken')).toBeTruthy()
    // What made the value wrong may have changed elsewhere on the page.
    press('Send')
    expect(send).toHaveBeenCalledTimes(2)
    type('sara@example.org')
    expect(screen.queryByText('Taken')).toBeNull()
  })
})

test.each<[string, Pick<ComponentProps<typeof ListPage<string>>, 'state'>['state'], string[]]>([
  ['not asked yet', {}, []],
  ['loading', { loading: true }, []],
  ['failed', { error: {} }, ['Try again']],
  ['empty', { response: [] }, ['No coupons']],
  ['answered without data', { loading: false, retry: jest.fn() }, ['No coupons']],
  ['filled', { response: ['Coffee'] }, ['Coffee']],
])('a list that is %s', (_case, state, shown) => {
  const items = state.response as string[] | undefined
  show(
    <ListPage state={state} items={items} onRetry={jest.fn()} empty="No coupons" row={(name) => <Text>{name}</Text>} />,
  )
  expect(['Try again', 'No coupons', 'Coffee'].filter((text) => screen.queryByText(text))).toEqual(shown)
})

test.each([
  [false, 3],
  [true, 0],
])(
  'a sheet whose action is waiting (%s) handles %i of the presses on its two buttons and beside it',
  (loading, answered) => {
    const onPress = jest.fn()
    show(
      <Sheet
        onDismiss={onPress}
        action={{ label: 'Lock', loading, onPress }}
        secondary={{ label: 'Later', onPress }}
      />,
    )
    press('Lock')
    press('Later')
    fireEvent.press(screen.getByTestId('dismissSlideUpModal', { includeHiddenElements: true }))
    expect(onPress).toHaveBeenCalledTimes(answered)
  },
)

test.each([
  [{ offset: 0, room: 0, content: 900 }, false, false],
  [{ offset: 0, room: 500, content: 500.6 }, false, false],
  [{ offset: 0, room: 500, content: 900 }, false, true],
  [{ offset: 400, room: 500, content: 900 }, true, false],
])('the edges of %j', (measures, above, below) => {
  expect(hiddenEnds(measures)).toEqual({ above, below })
})

test('the input in which the customer types isn’t left behind the keyboard, with the error under it', () => {
  jest.useFakeTimers()
  const scrollTo = jest.fn()
  const input = { measureLayout: (_: unknown, report: (...box: number[]) => void) => report(0, 400, 300, 50) }
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(input as never)
  show(<EdgedScroll ref={(view) => void (view && Object.assign(view, { getInnerViewRef: () => ({}), scrollTo }))} />)
  const view = screen.UNSAFE_getByType(ScrollView)
  const targetAfter = (event: string, data: object) => {
    scrollTo.mockClear()
    fireEvent(view, event, data)
    jest.runAllTimers()
    return scrollTo.mock.lastCall?.[0].y
  }
  const shrink = (height: number) => targetAfter('layout', { nativeEvent: { layout: { height } } })
  const end = 400 + 50 + 24
  shrink(700)
  expect(targetAfter('focus', { target: input })).toBeUndefined()
  expect(shrink(350)).toBeGreaterThanOrEqual(end - 350)
  targetAfter('scrollBeginDrag', {})
  expect(shrink(300)).toBeUndefined()
  expect(targetAfter('change', { target: 'a switch' })).toBeUndefined()
  expect(targetAfter('change', { target: input })).toBeGreaterThanOrEqual(end - 300)
  jest.useRealTimers()
})
