import { addTexts, translate as t } from '@/core/i18n/texts'
import {
  getApiError,
  getApiErrorMessage,
  getApiErrorMessageBanner,
  getApiErrorType,
  getErrorDetails,
  isRefusalCode,
} from './errorTexts'

const apiCodes = {
  default: 'General',
  'default-subtext': 'General detail',
  'default-btntext': 'OK',
  'CS-1': 'Message',
  'CS-2': 'Titled',
  'CS-2-subtext': 'Detail',
  'journey-subtext': 'Journey detail',
  journey: { default: 'Journey', 'CS-9': 'In the journey' },
  moneytransfer: {
    functional: { 'TR-1': 'Functional' },
    technical: { 'TN-5000': 'Technical' },
    limit: { daily: { 'TR-1': 'Daily' } },
  },
}

beforeAll(() => addTexts({ en: { codes: { apiCodes } }, ar: {} }))

test.each([
  ['CS-1', 'journey', ['Message', 'Journey detail', 'OK']],
  ['CS-2', 'journey', ['Titled', 'Detail', 'OK']],
  ['CS-0', 'journey', ['Journey', 'Journey detail', 'OK']],
  ['CS-0', '', ['General', 'General detail', 'OK']],
  [undefined, undefined, ['General', 'General detail', 'OK']],
])('the error %s of the journey "%s" has the texts %j', (errorCode, journey, texts) => {
  expect(Object.values(getApiError(t, { errorCode }, journey))).toEqual(texts)
})

test('a message falls back within its section only', () => {
  expect(getApiErrorMessage(t, { errorCode: 'CS-9' }, null, '.journey')).toBe('In the journey')
  expect(getApiErrorMessage(t, { errorCode: 'CS-1' }, null, '.journey')).toBe('Journey')
  expect(getApiErrorMessage(t, { errorCode: 'CS-1' }, 'CS-2')).toBe('Titled')
  expect(getApiErrorMessage(t, { errorCode: 'CS-1' }, 'unknown')).toBe('General')
  expect(getApiErrorMessage(t, null)).toBe('General')
})

test('the banner only shows errors with a message and without a detail', () => {
  expect(['CS-1', 'CS-2', 'CS-0', ''].map((errorCode) => getApiErrorMessageBanner(t, { errorCode }))).toEqual([
    'Message',
    '',
    '',
    '',
  ])
})

test('a code with a text is a refusal, unless it leaves open how the order ended', () => {
  expect(['CS-1', 'TR-1', 'TN-5000', 'CS-0'].filter((code) => isRefusalCode(t, code))).toEqual(['CS-1', 'TR-1'])
})

test('a transfer error may be of more than one kind', () => {
  expect(getApiErrorType(t, { errorCode: 'TR-1' })).toEqual({
    functional: 'Functional',
    technical: '',
    limitDaily: 'Daily',
    limitMonthly: '',
    limitBalance: '',
    kyc: '',
  })
})

test('an error shown by its own screen is kept from the banner, unless the session has ended', () => {
  const error = { errorCode: 'CS-1', errorType: 'API_ERROR' }
  expect(getErrorDetails(error, {})).toEqual(error)
  expect(getErrorDetails(error, { handleInlineError: true })).toEqual({ errorCode: 'CS-1', reportedType: 'API_ERROR' })
  const ended = { errorCode: '401', errorType: 'UNAUTHORIZED' }
  expect(getErrorDetails(ended, { handleInlineError: true })).toEqual(ended)
  for (const answer of [{}, null, { status: 201, data: {} }])
    expect(getErrorDetails(answer).errorCode).toBe('Invalid data')
  expect(getErrorDetails(new TypeError('x is undefined'))).toEqual({
    errorCode: 'Invalid data',
    message: 'x is undefined',
  })
})
