import { canSet, execValidation, getApiData, getApiValue, getValue, mask } from './fieldRules'
import { InputState, TextInputVariant } from './fieldTypes'

const { CardTextInput, DobTextInput, CvvTextInput } = TextInputVariant

test.each([
  ['1234567812345678', '1234 5678 1234 5678'],
  ['12345', '1234 5'],
  ['1234-5678-1234-5678', '1234 5678 1234 5678'],
])('a card number %s shows as %s', (typed, shown) => {
  expect(mask(CardTextInput, typed)).toBe(shown)
})

test.each([
  ['1', '', '1'],
  ['12', '1', '12/'],
  ['12', '12/', '12'],
  ['12/3', '12/', '12/3'],
  ['12/34', '12/3', '12/34/'],
  ['12/34/5', '12/34/', '12/34/5'],
  ['12345', '', '12/34/5'],
  ['1231990', '', '12/31/990'],
  ['12121990', '', '12/12/1990'],
  ['12/12/19901', '12/12/1990', '12/12/1990'],
  ['31-12-1990', '', '31/12/1990'],
  ['1990-12-31', '', '31/12/1990'],
])('a date of birth typed as %s after %s shows as %s', (typed, previous, shown) => {
  expect(getValue(DobTextInput, typed, previous)).toBe(shown)
})

test('requests contain card numbers without spaces and dates as YYYY-MM-DD', () => {
  expect(getApiValue(CardTextInput, '1234 5678 1234 5678')).toBe('1234567812345678')
  expect(getApiValue(DobTextInput, '31/12/1990')).toBe('1990-12-31')
  expect(getApiValue(DobTextInput, '1990-12-31')).toBe('1990-12-31')
  expect(getApiValue(CvvTextInput, '123')).toBe('')
  expect(canSet(CardTextInput, '12345678123456781')).toBe(false)
  const state = { key: '', $error: '', $state: InputState.DIRTY }
  expect(
    getApiData({
      card: { ...state, value: '1234 5', apivalue: '12345', apicode: 'cardNumber' },
      cvv: { ...state, value: '123', apivalue: '', apicode: 'cvv' },
    }),
  ).toEqual({ cardNumber: '12345', cvv: '123' })
})

const required = { required: true }
const digits = { regEx: '^\\d+$', errorMessage: 'Digits only' }

test.each([
  ['', [required], ' '],
  ['', [], ''],
  ['', [digits], ''],
  ['', [digits, required], ' '],
  ['12a', [required, digits], 'Digits only'],
  ['123', [required, digits], ''],
  ['', [{ required: true, errorMessage: 'Enter your card number' }], 'Enter your card number'],
  ['12a', [{ regEx: '^\\d+$' }, digits], 'Digits only'],
])('%j with the rules %j returns %j', (text, rules, message) => {
  expect(execValidation(text, rules)).toBe(message)
})
