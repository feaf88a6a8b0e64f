import { StackActions } from '@react-navigation/native'
import { act, fireEvent, screen } from '@testing-library/react-native'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import PostLoginOTPScreen from './screens/PostLoginOTPScreen'
import PreLoginOTPScreen from './screens/PreLoginOTPScreen'
import {
  generateOTPFailure,
  generateOTPSuccess,
  type OtpConfig,
  resetOTPData,
  triggerOTPDrivenAPIRequestFailure,
  triggerOTPDrivenAPIRequestSuccess,
} from './state'

jest.useFakeTimers()

const config = {
  header: { headerText: 'Block a card' },
  apiEndpointUrl: '/cards/block',
  method: 'put',
  apiPayload: { card: 7 },
  onSuccessHandler: jest.fn(),
  onErrorHandler: jest.fn(),
} satisfies OtpConfig

function open(otpConfig: OtpConfig = config, Screen = PostLoginOTPScreen) {
  const app = renderScreen(Screen, { params: { otpConfig } })
  const happens = (action: Parameters<typeof app.store.dispatch>[0]) => act(() => app.store.dispatch(action))
  return { ...app, happens, type: (code: string) => fireEvent.changeText(screen.getByLabelText(/6 digits/), code) }
}
const code = generateOTPSuccess({ challengeToken: 'token' })

beforeEach(() => jest.clearAllMocks())

test('the sixth digit sends the request of the journey once, with the code in it', () => {
  const { sent, happens, type } = open()
  expect(sent).toContainEqual(
    expect.objectContaining({ payload: { url: Endpoints.POSTLOGIN_OTP_GENERATE_ENDPOINT, generationPayload: {} } }),
  )
  happens(code)
  sent.length = 0
  type('12345')
  expect(sent).toEqual([])
  const field = screen.getByLabelText(/6 digits/)
  fireEvent.changeText(field, '123456')
  fireEvent.changeText(field, '123456')
  expect(sent).toEqual([
    {
      type: 'TRIGGER_OTP_DRIVEN_API_REQUEST',
      payload: {
        url: '/cards/block',
        method: 'put',
        requestBodyWithOTP: { card: 7, otp: '123456', otpChallengeToken: 'token' },
      },
    },
  ])
  happens(triggerOTPDrivenAPIRequestSuccess({ blocked: true }))
  expect(config.onSuccessHandler.mock.calls).toEqual([[{ blocked: true }]])
})

test('a wrong code tells for five seconds how many tries are left; typing on begins the next one', () => {
  const { sent, happens, type } = open()
  happens(code)
  type('111111')
  happens(triggerOTPDrivenAPIRequestFailure({ errorCode: 'VERIFY_OTP_10020' }))
  expect(screen.getByText(/You have 2 tries left/)).toBeTruthy()
  act(() => jest.advanceTimersByTime(5000))
  expect(screen.queryByText(/tries left/)).toBeNull()
  type('1111112')
  type('222222')
  expect(sent.at(-1)).toMatchObject({ payload: { requestBodyWithOTP: { otp: '222222' } } })
  happens(triggerOTPDrivenAPIRequestFailure({ errorCode: 'VERIFY_OTP_10020' }))
  expect(screen.getByText(/You have one try left/)).toBeTruthy()
  expect(config.onErrorHandler).not.toHaveBeenCalled()
})

test('a request that is refused for another reason is left to the journey, or told when nobody takes it', () => {
  const refusal = triggerOTPDrivenAPIRequestFailure({ errorCode: 'CS-5000', errorType: 'API_ERROR' })
  const first = open()
  first.happens(code)
  first.happens(refusal)
  expect(config.onErrorHandler.mock.calls).toEqual([[{ errorCode: 'CS-5000', errorType: 'API_ERROR' }]])
  expect(screen.getByLabelText(/6 digits/)).toBeTruthy()
  screen.unmount()

  const second = open({ ...config, onErrorHandler: null })
  second.happens(code)
  second.happens(refusal)
  expect(screen.queryByLabelText(/6 digits/)).toBeNull()
  expect(screen.getByText(/Please start again/)).toBeTruthy()
})

test.each([
  ['no code was sent', generateOTPFailure({ errorCode: 'CS-1019' }), 'We couldn’t send your code', true],
  ['the network was lost', generateOTPFailure({ loading: false }), 'We couldn’t send your code', true],
  [
    'too many codes were asked for',
    generateOTPFailure({ errorCode: 'GEN_OTP_USSM_104', minutesToUnblockUser: 30 }),
    /30 minutes/,
    false,
  ],
  ['the code has expired', triggerOTPDrivenAPIRequestFailure({ errorCode: 'CS-1024' }), /no longer valid/, true],
  [
    'the tries are used up',
    triggerOTPDrivenAPIRequestFailure({ errorCode: 'VERIFY_OTP_10403' }),
    'Too many tries',
    false,
  ],
])('when %s the customer learns it, and gets another code where that helps', (_, failure, text, canRetry) => {
  const { sent, happens } = open()
  if (!generateOTPFailure.match(failure)) happens(code)
  happens(failure)
  expect(screen.getByText(text)).toBeTruthy()
  expect(screen.queryByLabelText(/6 digits/)).toBeNull()
  expect(Boolean(screen.queryByText('Send a new code'))).toBe(canRetry)
  if (!canRetry) return
  fireEvent.press(screen.getByText('Send a new code'))
  expect(sent.at(-1)).toMatchObject({ type: 'GENERATE_OTP_REQUEST' })
  happens(code)
  expect(screen.getByLabelText(/6 digits/)).toBeTruthy()
})

test('another code may be asked for after a while, in the background too', () => {
  const { sent, happens } = open()
  happens(code)
  expect(screen.getByText(/60 seconds/)).toBeTruthy()
  act(() => jest.advanceTimersByTime(59_000))
  expect(screen.getByText(/1 second$/)).toBeTruthy()
  // the phone halts the app's scripts
  jest.setSystemTime(Date.now() + 60_000)
  act(() => jest.advanceTimersByTime(1000))
  fireEvent.press(screen.getByText('Resend'))
  expect(sent.at(-1)).toMatchObject({ type: 'GENERATE_OTP_REQUEST' })
  happens(code)
  expect(screen.getByText(/60 seconds/)).toBeTruthy()
})

test('before sign-in the code is checked with the details that it was asked for with', () => {
  const apiPayload = { identifier: 'a', mobileNumber: '+971 ** *** 0000', flow: 'SIGN_UP' }
  const { sent, happens, type } = open({ apiPayload }, PreLoginOTPScreen as typeof PostLoginOTPScreen)
  expect(sent).toContainEqual(
    expect.objectContaining({ payload: expect.objectContaining({ generationPayload: apiPayload }) }),
  )
  happens(code)
  expect(screen.getByText('+971 ** *** 0000')).toBeTruthy()
  type('123456')
  expect(sent.at(-1)).toEqual({
    type: 'VALIDATE_OTP_REQUEST',
    payload: {
      url: Endpoints.PRELOGIN_OTP_VERIFY_ENDPOINT,
      verificationPayload: { ...apiPayload, otp: '123456', otpChallengeToken: 'token' },
    },
  })
})

test('a step that is done hears nothing of the next one above it', () => {
  const [first, second] = [jest.fn(), jest.fn()]
  let openNext!: (otpConfig: OtpConfig) => void
  const Tested = (props: ScreenProps<{ otpConfig?: OtpConfig }>) => {
    openNext = (otpConfig) => props.navigation.dispatch(StackActions.push('Tested', { otpConfig }))
    return <PostLoginOTPScreen {...props} />
  }
  const { happens, sent } = open({ onSuccessHandler: first, onErrorHandler: first }, Tested)
  happens(code)
  happens(triggerOTPDrivenAPIRequestSuccess('first'))
  happens(resetOTPData())
  act(() => openNext({ onSuccessHandler: second }))
  happens(code)
  sent.length = 0
  act(() => jest.advanceTimersByTime(3000))
  expect(sent).toHaveLength(3)
  happens(triggerOTPDrivenAPIRequestFailure({ errorCode: 'CS-5000' }))
  happens(triggerOTPDrivenAPIRequestSuccess('second'))
  expect([first.mock.calls, second.mock.calls]).toEqual([[['first']], [['second']]])
})
