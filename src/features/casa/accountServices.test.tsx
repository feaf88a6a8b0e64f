import { screen } from '@testing-library/react-native'
import type { Screen } from '@/core/navigation/screens'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { combineReducers } from '@/core/state/combineReducers'
import { sendRequest } from '@/core/state/defineRequest'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { startStore } from '../../../scripts/jest/startStore'
import { accountClosure, closureReducers, internalChecks, obstaclesIn } from './closure/state'
import { balanceOf, periodInDaysOf } from './deposits/depositRules'
import TermDepositSuccessScreen from './deposits/screens/TermDepositSuccessScreen'
import { saveDepositDataAction } from './deposits/state'
import LetterRequestSuccess from './letters/screens/LetterRequestSuccess'
import { setLetterRequestData } from './letters/state'
import CasaOnboardingSuccessScreen from './onboarding/credentials/screens/CasaOnboardingSuccessScreen'
import { clearCustomerInfo, setAccountCreatedInfo } from './onboarding/customerRecord'
import { ForeignCurrenciesList, isCustomerHavingAllFca, tamsaSaverPlusOf } from './newAccount/holdings'
import { productCodeOf } from './newAccount/productCodes'
import { kavoOtp } from './newAccount/state'
import { getStatementDateRange, leavesOf } from './chequesAndStatements/orderRules'
import { hrMail, isValidHrEmailId } from './salary/hrMail'
import { contactOf } from './shared/delivery'
import { errorDataOf, refusalDataOf } from './shared/errorCodes'
import { RenderDepositTAndC, RenderTAndC } from './shared/termsLinks'

jest.mock('@/core/network/makeNetworkCall')

test.each([
  ['BASIC_SAVING', 'ISL_GOLD', 'IMGCOB'],
  ['BASIC_SAVING', 'CONV_PVT', 'SAVCOB'],
  ['TAMSA_SAVER', 'ISL_PVT', 'INESRT'],
  ['TAMSA_SAVER_PLUS', 'ISLAMIC_GOLD', 'INEPLU'],
  ['TAMSA_SAVER_PLUS', 'ISL_GOLD', 'TMSPER'],
  ['SOLEN_SAVING', 'ISLAMIC_GOLD', 'DIAPAB'],
] as const)('%s for %s is of class %s', (group, segment, code) => expect(productCodeOf(group, segment)).toBe(code))

test('all foreign currencies are held only while each account is active', () => {
  const held = Object.keys(ForeignCurrenciesList).map((currency) => ({
    currency,
    assetCode: 'SAVFCY',
    status: 'ACTIVE',
  }))
  expect(isCustomerHavingAllFca(held)).toBe(true)
  expect(isCustomerHavingAllFca([{ ...held[0]!, status: 'DORMANT' }, ...held.slice(1)])).toBe(false)
  expect(isCustomerHavingAllFca([])).toBe(false)
})

test.each([
  ['CONV_PVT', 'Private'],
  ['OZA_BUDGET', 'Oza'],
  ['OZA_PIM', 'Oza'],
  ['ISL_PVT', 'Islamic'],
  ['SOMETHING_NEW', 'Personal'],
])('%s has terms to accept', (segment, document) => {
  for (const termsOf of [RenderTAndC, RenderDepositTAndC]) expect(termsOf(segment)).toContain(`/${document}-`)
})

test.each([
  ['E_CASA_VM_ACCOUNT_FREEZE_MODE', /restricted/, false],
  ['E_CASA_FD_DEALCODE_USED', /used already/, false],
  ['E_CASA_VM_CUSTOMER_KYC_INVALID', /out of date/, true],
  ['NEVER_HEARD_OF', /try again later/, false],
])('the refusal %s has its own texts', (code, words, updateKyc) =>
  expect(errorDataOf(code)).toMatchObject({ errorDetails: expect.stringMatching(words), updateKyc }),
)

test.each([
  ['NEVER_HEARD_OF', true, /no money has moved/],
  ['E_CASA_MAX_INSUFFICIENT_BAL', true, /no money has moved/],
  ['E_CASA_BLACK_LISTED_CUSTOMER', false, /no money has moved/],
  // The goal's balance may have been moved out before the closure failed.
  ['E_CASA_WISP_SAVER_ACC_CLOSURE_FAILED', false, /^$/],
])('an order refused with %s leads back to the filled step: %s', (code, canTryAgain, words) => {
  const refusal = refusalDataOf(code)
  expect(refusal.canTryAgain).toBe(canTryAgain)
  expect(refusal.moreErrorDetails ?? '').toMatch(words)
})

test.each([
  [{ status: 'success' }, true],
  [{ status: 'success', data: {} }, true],
  [{ status: 'success', data: { otpValid: false, numberOfRemainingAttempts: 2 } }, false],
  [{ status: 'failed', data: { errorId: 'INVALID_OTP', numberOfRemainingAttempts: 2 } }, false],
])('the Kavo code with the response %j is right: %s', async (body, isRight) => {
  jest.mocked(makeNetworkCall).mockResolvedValueOnce({ data: body } as never)
  const { after } = startStore(kavoOtp.reducer)
  const state = await after(kavoOtp.validation.request({ url: '/otp' }))
  expect(state).toMatchObject({ validated: isRight, isInvalidOTP: !isRight })
})

const flags = { isJointAccount: true }
test.each([
  ['an answer', () => Promise.resolve({ data: { status: 'failed', data: flags } }), flags],
  ['one with a message', () => Promise.reject({ errorType: 'API_ERROR', message: 'Not now', data: flags }), flags],
  ['one with a code', () => Promise.reject({ errorType: 'API_ERROR', errorCode: 'X', data: flags }), undefined],
  ['a response with status 500', () => Promise.reject({ errorType: 'GLOBAL_SERVER_ERROR', data: flags }), undefined],
])('%s shows what prevents a closure', async (_, answer, obstacles) => {
  jest.mocked(makeNetworkCall).mockImplementationOnce(answer as never)
  const { store } = startStore(combineReducers(closureReducers))
  const outcome = await sendRequest(store.dispatch, internalChecks, { accountNumber: '1' }, { handleInlineError: true })
  expect(obstaclesIn((!outcome.ok && outcome.error) || {})).toEqual(obstacles)
})

test.each([
  ['E_ACCOUNTCLOSURE_INTERNAL_ERROR', false],
  ['E_INTERNAL_SERVER_ERROR', true],
])('a closure that ends with %s may have gone through: %s', async (errorCode, isOpen) => {
  jest.mocked(makeNetworkCall).mockRejectedValueOnce({ errorType: 'API_ERROR', errorCode })
  const { store } = startStore(combineReducers(closureReducers))
  const order = { accountNumber: '1', reasonCode: 'R', reason: 'Leaving' }
  const outcome = await sendRequest(store.dispatch, accountClosure, order, { handleInlineError: true })
  expect(!outcome.ok && Boolean(outcome.error?.isLost)).toBe(isOpen)
})

test.each([
  [{ balance: '111000.00' }, '111000.00'],
  [{ balance: '1', currentBalance: 5000 }, 5000],
])('a deposit with %j holds %s', (deposit, balance) => expect(balanceOf(deposit)).toBe(balance))

test.each([
  ['6', 'Month', 180],
  ['12', 'Month', 365],
  ['5', 'Year', 1825],
  ['6', 'Year', undefined],
  ['', 'Month', undefined],
] as const)('a tenure of "%s" %s', (count, unit, days) => expect(periodInDaysOf(count, unit)).toBe(days))

test.each([
  ['2025-07-16', 10],
  ['2025-07-15', 25],
  ['', 25],
  ['soon', 25],
])('an account opened on "%s" gets %d leaves', (opened, leaves) => expect(leavesOf(opened, '2026-01-15')).toBe(leaves))

test.each([
  ['ONEMONTH', '2025-03-31', '2025-02-28'],
  ['ONEYEAR', '2024-02-29', '2023-02-28'],
] as const)('%s back from %s', (period, today, from) =>
  expect(getStatementDateRange(period, today)).toEqual({ fromDateValue: from, toDateValue: today }),
)

test.each(['TMSPER', 'INEPLU', 'INEPLU_PVT'])('a Tamsa Saver Plus of class %s counts as held', (assetCode) =>
  expect(tamsaSaverPlusOf([{ assetCode, currency: 'USD', status: 'ACTIVE' }])).toHaveLength(1),
)

test('post goes to the correspondence address alone', () => {
  const address = [
    { addressType: 'O', address1: 'Office' },
    { addressType: 'C', address1: 'Villa 4', address3: 'Dubai' },
  ]
  expect(contactOf({ address }).addressLines).toEqual(['Villa 4', 'Dubai'])
  expect(contactOf(null)).toEqual({ addressLines: [], phoneNumber: '' })
})

test('the mail to an employer', () => {
  expect(['hr@marsa.ae', 'hr@my-velmora.com', 'hr@'].map(isValidHrEmailId)).toEqual([true, false, false])
  const account = { name: 'Sara', accountNumber: '1', iban: 'AE07', swiftCode: 'VLMRAEAD' }
  expect(hrMail('hr@marsa.ae', ' ', account).body).toMatch(/^ {3}Dear HR,[^]*IBAN: AE07/)
  expect(hrMail('hr@marsa.ae', '<b>Ali', account).html).toMatch(/^<p>Dear &#60;b&#62;Ali,<\/p><br><p>/)
})

const contact = { addressLines: [], phoneNumber: '', registerdMail: 'sara@mail.example' }
test.each([
  [
    'a deposit',
    TermDepositSuccessScreen,
    { dealAmount: 10_000, dealCurrency: 'AED', depositType: 'FIXED' },
    saveDepositDataAction({ dealAmount: 15_000, dealCurrency: 'AED', depositType: 'UNFIXED' } as never),
    'Your fixed term deposit is open',
  ],
  [
    'a letter',
    LetterRequestSuccess,
    { bookingDetails: { letter: { ...contact, selectedTypeOfLetter: 'IBAN', paperCopy: false }, deliveryDate: '' } },
    setLetterRequestData({ ...contact, selectedTypeOfLetter: 'BALANCE', paperCopy: true }),
    /sara@mail\.example/,
  ],
] as const)(
  'the receipt of %s doesn’t change when the next journey starts',
  async (_, Receipt, params, next, words) => {
    const { happens } = renderScreen(Receipt as Screen, { params })
    await happens(next)
    expect(screen.getByText(words)).toBeTruthy()
    expect(screen.queryByText(/15,000|52\.50/)).toBeNull()
  },
)

test('the last page of an account opening keeps the account when the next application begins', async () => {
  const accountCreated = { accountNo: '1015839201', ibanNumber: 'AE070331234567890123456' }
  const given = [setAccountCreatedInfo(accountCreated as never)]
  const { happens } = renderScreen(CasaOnboardingSuccessScreen, { given })
  await happens(clearCustomerInfo())
  expect(screen.getByText('1015839201')).toBeTruthy()
})
