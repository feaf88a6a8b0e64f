import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Platform } from 'react-native'
import { useForm } from 'react-hook-form'
import { Provider } from 'react-redux'
import { legacy_createStore as createStore } from 'redux'
import '@/core/i18n/coreTexts'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { Checkbox } from './Checkbox'
import { CustomTextInput } from './CustomTextInput'
import { CustomTextInputWithController } from '../older/forms/CustomTextInputWithController'
import { type FieldDefinition, TextInputVariant } from './fieldTypes'
import { PasswordInput } from './PasswordInput'
import { Pins } from './Pins'
import { digitsOf } from './textFormats'
import { Select } from '../older/forms/Select'
import { TextInputWithProgress } from '../older/forms/TextInputWithProgress'
import { type FormChange, ValidatedFormGroup } from './ValidatedFormGroup'

const store = createStore((state = {}) => state)

const show = (element: ReactElement) =>
  render(element, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <ThemeProvider theme={segmentThemes.CONV}>{children}</ThemeProvider>
      </Provider>
    ),
  })

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
const type = (label: string, text: string) =>
  userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).type(screen.getByLabelText(label), text)

describe('a form of card details', () => {
  const change = jest.fn<void, [FormChange]>()
  const inputs: Record<string, FieldDefinition> = {
    dob: { label: 'Date of birth', variant: TextInputVariant.DobTextInput, onChangeText: change },
    card: {
      label: 'Card number',
      variant: TextInputVariant.CardTextInput,
      keyboardType: 'number-pad',
      maxLength: 19,
      info: { apicode: 'cardNumber' },
      validation: [
        { required: true, errorMessage: 'Enter your card number' },
        { regEx: '^.{19}$', errorMessage: 'A card has 16 digits' },
      ],
      onChangeText: change,
    },
  }

  test('groups the digits, refuses a seventeenth and reports a valid form', async () => {
    show(<ValidatedFormGroup inputs={inputs} />)
    await type('Card number', '١٢٣٤567812345678')
    expect(screen.getByDisplayValue('1234 5678 1234 5678')).toBeTruthy()
    const last = change.mock.lastCall![0]
    expect(last.isFormValid).toBe(true)
    expect(last.nextState.card).toMatchObject({ apivalue: '1234567812345678', apicode: 'cardNumber', $error: '' })

    change.mockClear()
    await type('Card number', '9')
    expect(change).not.toHaveBeenCalled()
  })

  test('shows the error after a pause in typing, and removes it at once', async () => {
    show(<ValidatedFormGroup inputs={inputs} />)
    fireEvent.changeText(screen.getByLabelText('Card number'), '123456781234567')
    expect(change.mock.lastCall![0].isFormValid).toBe(false)
    expect(screen.queryByText('A card has 16 digits')).toBeNull()
    wait(1000)
    expect(screen.getByText('A card has 16 digits')).toBeTruthy()
    fireEvent.changeText(screen.getByLabelText('Card number'), '1234567812345678')
    expect(screen.queryByText('A card has 16 digits')).toBeNull()
  })
})

test('a controlled field stores the formatted text and delays its error', async () => {
  const onCode = jest.fn()
  function Form() {
    const { control, formState, watch } = useForm({ defaultValues: { code: '' }, mode: 'onChange' })
    onCode(watch('code'))
    return (
      <CustomTextInputWithController
        label="Code"
        control={control}
        name="code"
        formatter={(text) => text.toUpperCase()}
        error={formState.errors.code}
        controllerProps={{ rules: { minLength: { value: 3, message: 'Three letters' } } }}
      />
    )
  }
  show(<Form />)
  await act(async () => fireEvent.changeText(screen.getByLabelText('Code'), 'ab'))
  expect(onCode).toHaveBeenLastCalledWith('AB')
  expect(screen.queryByText('Three letters')).toBeNull()
  wait(1600)
  expect(screen.getByText('Three letters')).toBeTruthy()
  await act(async () => fireEvent.changeText(screen.getByLabelText('Code'), 'abc'))
  expect(screen.queryByText('Three letters')).toBeNull()
})

test('an amount is reported without separators, and when it is out of range', () => {
  const [onChangeText, onLimitError] = [jest.fn(), jest.fn()]
  const amount = (value: string) => (
    <TextInputWithProgress
      label="Amount"
      currency="AED"
      minAmount={10}
      maxAmount={5000}
      value={value}
      onChangeText={onChangeText}
      onLimitError={onLimitError}
    />
  )
  const { rerender } = show(amount('1250.5'))
  fireEvent.changeText(screen.getByDisplayValue('1,250.5'), '12,250.5')
  expect(onChangeText).toHaveBeenCalledWith('12250.5')
  expect(onLimitError).toHaveBeenLastCalledWith(false)
  rerender(amount('12250.5'))
  expect(onLimitError).toHaveBeenLastCalledWith(true)
})

test.each(['amount', 'whole', 'card', 'code'] as const)(
  'in the format %s, digits are edited like plain ones',
  (format) => {
    show(<CustomTextInput label="Number" format={format} maxLength={9} />)
    const field = screen.getByLabelText('Number')
    let seed = 1
    const random = (below: number) => {
      seed = (seed * 48271) % 2147483647
      return seed % below
    }
    let digits = ''
    for (let edits = 0; edits < 300; edits++) {
      const { value } = field.props
      const from = random(value.length + 1)
      const behind = value.slice(from + random(2) * random(4))
      const key = random(6) ? String(random(10)) : ''
      fireEvent.changeText(field, value.slice(0, from) + key + behind)

      const edited = digitsOf(value.slice(0, from)) + key + digitsOf(behind)
      const isAmount = format === 'amount' || format === 'whole'
      const next = key && isAmount ? edited.replace(/^0+(?=\d)/, '') : edited
      if (next.length <= 9) digits = next
      expect(digitsOf(field.props.value)).toBe(digits)
    }
  },
)

test('a number that is too long is ignored, not cut to another one; its spaces don’t count', () => {
  const onChangeText = jest.fn()
  const field = (value: string) => (
    <CustomTextInput
      label="Account"
      keyboardType="number-pad"
      maxLength={6}
      value={value}
      onChangeText={onChangeText}
    />
  )
  const { rerender } = show(field(''))
  fireEvent.changeText(screen.getByLabelText('Account'), '123 456 7')
  expect(onChangeText).not.toHaveBeenCalled()
  fireEvent.changeText(screen.getByLabelText('Account'), '123 456')
  expect(onChangeText).toHaveBeenCalledWith('123456')
  rerender(field('123456'))
  onChangeText.mockClear()
  fireEvent.changeText(screen.getByLabelText('Account'), '1239456')
  expect(onChangeText).not.toHaveBeenCalled()
  const select = (start: number, end: number) =>
    fireEvent(screen.getByLabelText('Account'), 'selectionChange', { nativeEvent: { selection: { start, end } } })
  select(0, 6)
  fireEvent.changeText(screen.getByLabelText('Account'), '7654321')
  expect(onChangeText).toHaveBeenCalledWith('')
  onChangeText.mockClear()
  // Android moves the cursor first.
  select(0, 6)
  select(6, 6)
  fireEvent.changeText(screen.getByLabelText('Account'), '7654321')
  expect(onChangeText).toHaveBeenCalledWith('')
  onChangeText.mockClear()
  // The customer has moved it before typing.
  select(0, 6)
  select(6, 6)
  wait(0)
  fireEvent.changeText(screen.getByLabelText('Account'), '1234567')
  expect(onChangeText).not.toHaveBeenCalled()
  rerender(field('12345678'))
  fireEvent.changeText(screen.getByLabelText('Account'), '1234567')
  expect(onChangeText).toHaveBeenCalledWith('1234567')
})

test('a full number that the form keeps in groups ignores another digit', () => {
  const onChangeText = jest.fn()
  show(<CustomTextInput label="ID" format="emiratesId" value="784-1990-1234567-1" onChangeText={onChangeText} />)
  fireEvent.changeText(screen.getByLabelText('ID'), '784-1990-91234567-1')
  expect(onChangeText).not.toHaveBeenCalled()
})

test('of several changes that a busy phone reports at once, the last one counts', () => {
  const onChangeText = jest.fn()
  show(<CustomTextInput label="Field" value="5" onChangeText={onChangeText} />)
  const { onChangeText: report } = screen.getByLabelText('Field').props
  act(() => {
    report('50')
    report('5')
  })
  expect(onChangeText).toHaveBeenLastCalledWith('5')
})

test.each([
  ['whole', '1234567', ''],
  [undefined, 'O’Brien', "O'Brien"],
  [undefined, 'Anne\u2011Marie\u00a0Haddad', 'Anne-Marie Haddad'],
] as const)('in the format %s, %s pasted becomes "%s"', (format, text, shown) => {
  show(<CustomTextInput label="Field" format={format} maxLength={format && 6} />)
  fireEvent.changeText(screen.getByLabelText('Field'), text)
  expect(screen.getByLabelText('Field').props.value).toBe(shown)
})

test.each([
  ['an empty field', {}, 'In AED'],
  ['a text', { value: '50' }, 'Amount, In AED'],
  ['a placeholder', { placeholder: '0.00', prefix: 'AED' }, 'Amount, In AED'],
  ['a text in a field without a label', { label: '', placeholder: 'Amount', value: '50' }, 'Amount, In AED'],
  ['the placeholder of such a field', { label: '', placeholder: 'Amount' }, 'In AED'],
  ['a password', { value: '50', secureTextEntry: true }, 'In AED'],
])('on Android, the hint names a field where the label isn’t read: %s', (_, props, hint) => {
  jest.replaceProperty(Platform, 'OS', 'android')
  show(<CustomTextInput label="Amount" tip="In AED" {...props} />)
  expect(screen.getByLabelText('Amount').props.accessibilityHint).toBe(hint)
})

test('a password that is too long is refused, not cut, and doesn’t leave the one that it replaces', () => {
  const onChangeText = jest.fn()
  show(<PasswordInput label="Password" maxLength={8} value="Velmora2" onChangeText={onChangeText} />)
  fireEvent.changeText(screen.getByLabelText('Password'), 'Velmora2!')
  expect(screen.getByText('Please enter no more than 8 characters')).toBeTruthy()
  expect(screen.getByDisplayValue('Velmora2')).toBeTruthy()
  expect(onChangeText).not.toHaveBeenCalled()
  fireEvent.changeText(screen.getByLabelText('Password'), 'Sunny7!day')
  expect(onChangeText.mock.calls).toEqual([['']])
})

test('a new PIN counts when both entries agree', () => {
  const allPinsAreSet = jest.fn()
  show(<Pins numberOfPins={4} enterPinLabel="New PIN" reEnterPinLabel="Again" allPinsAreSet={allPinsAreSet} />)
  fireEvent.changeText(screen.getByLabelText('New PIN'), '1234')
  fireEvent.changeText(screen.getByLabelText('Again'), '1235')
  expect(allPinsAreSet).toHaveBeenLastCalledWith(false, '')
  wait(100)
  expect(screen.queryAllByDisplayValue(/./)).toHaveLength(0)

  fireEvent.changeText(screen.getByLabelText('New PIN'), '1234')
  fireEvent.changeText(screen.getByLabelText('Again'), '1234')
  expect(allPinsAreSet).toHaveBeenLastCalledWith(true, '1234')
})

test('a checkbox toggles on press and follows `checked`', () => {
  const { rerender } = show(<Checkbox text="I agree" />)
  fireEvent.press(screen.getByRole('checkbox'))
  expect(screen.getByRole('checkbox', { checked: true })).toBeTruthy()
  rerender(<Checkbox text="I agree" checked />)
  rerender(<Checkbox text="I agree" checked={false} />)
  expect(screen.getByRole('checkbox', { checked: false })).toBeTruthy()
})

test.each([{ code: 'DXB', value: 'Dubai' }, 'DXB', 'Dubai'])('a choice stored as %j shows in its field', (selected) => {
  const onSelect = jest.fn()
  const list = [
    { code: 'AUH', value: 'Abu Dhabi' },
    { code: 'DXB', value: 'Dubai' },
  ]
  show(<Select label="Emirate" showLabelInternally list={list} selected={selected} onSelect={onSelect} />)
  fireEvent.press(screen.getByLabelText('Emirate, Dubai'))
  fireEvent.press(screen.getByRole('radio', { name: 'Abu Dhabi' }))
  expect(onSelect).toHaveBeenCalledWith(list[0])
})
