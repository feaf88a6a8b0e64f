import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { askToLeave } from '@/core/gates/askToLeave'
import { goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import { ROUTE_LIST_CHARITIES, ROUTE_POSTLOGIN_OTP } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'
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
import { useOrderWithCode } from './useOrderWithCode'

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
  return { ...app, type: (code: string) => fireEvent.changeText(screen.getByLabelText(/6 digits/), code) }
}
const code = generateOTPSuccess({ challengeToken: 'token' })

beforeEach(() => jest.clearAllMocks())

test('the sixth digit sends the request of the journey once, with the code in it', async () => {
  const { sent, happens, type } = open()
  expect(sent).toContainEqual(
    expect.objectContaining({ payload: { url: Endpoints.POSTLOGIN_OTP_GENERATE_ENDPOINT, generationPayload: {} } }),
  )
  await happens(code)
  sent.length = 0
  type('12345')
  expect(sent).toEqual([])
  const field = screen.getByLabelText(/6 digits/)
  fireEvent.changeText(field, '123456')
  fireEvent.changeText(field, '123456')
  expect(sent).toEqual([
    {
      type: 'TRIGGER_OTP_DRIVEN_API_REQUEST',
      handleInlineError: true,
      payload: {
        url: '/cards/block',
        method: 'put',
        requestBodyWithOTP: { card: 7, otp: '123456', challengeToken: 'token' },
      },
    },
  ])
  await happens(triggerOTPDrivenAPIRequestSuccess({ blocked: true }))
  expect(config.onSuccessHandler.mock.calls).toEqual([[{ blocked: true }]])
})

test('no request is sent if another page opens on top of the step and its confirmation for leaving', async () => {
  const { sent, happens } = renderScreen(PostLoginOTPScreen, {
    params: { otpConfig: config },
    routes: [ROUTE_LIST_CHARITIES],
  })
  await happens(code)
  await act(async () => void askToLeave({}))
  sent.length = 0
  fireEvent.changeText(screen.getByLabelText(/6 digits/), '123456')
  await act(async () => navigate(ROUTE_LIST_CHARITIES))
  expect(sent).toEqual([])
  await act(async () => goBackToPreviousRoute())
  fireEvent.changeText(screen.getByLabelText(/6 digits/), '123456')
  expect(sent).toHaveLength(1)
})

test('a wrong code shows the remaining tries for five seconds, and the boxes are empty for the next one', async () => {
  const { sent, happens, type } = open()
  await happens(code)
  type('111111')
  await happens(triggerOTPDrivenAPIRequestFailure({ errorCode: 'VERIFY_OTP_10020' }))
  expect(screen.getByText(/You have 2 tries left/)).toBeTruthy()
  act(() => jest.advanceTimersByTime(5000))
  expect(screen.queryByText(/tries left/)).toBeNull()
  expect(screen.getByLabelText(/6 digits/).props.value).toBe('')
  type('222222')
  expect(sent.at(-1)).toMatchObject({ payload: { requestBodyWithOTP: { otp: '222222' } } })
  await happens(triggerOTPDrivenAPIRequestFailure({ errorCode: 'VERIFY_OTP_10020' }))
  expect(screen.getByText(/You have one try left/)).toBeTruthy()
  expect(config.onErrorHandler).not.toHaveBeenCalled()
})

test('after too many wrong codes, the back button opens the journey’s own end route', async () => {
  const otpConfig = { ...config, routeOnTermination: ROUTE_LIST_CHARITIES }
  const { happens } = renderScreen(PostLoginOTPScreen, { params: { otpConfig }, routes: [ROUTE_LIST_CHARITIES] })
  await happens(code)
  await happens(triggerOTPDrivenAPIRequestFailure({ errorCode: 'VERIFY_OTP_10200' }))
  act(() => fireEvent.press(screen.getAllByLabelText('Back')[0]!))
  expect(screen.getByText(ROUTE_LIST_CHARITIES)).toBeTruthy()
})

const blocking = defineOrder<{ card: number }>('BLOCK', (card) => post('/cards/block', card))

test.each([
  ['a success', blocking.success({}), 'onSuccess'],
  ['a refusal', blocking.failure({ errorCode: 'CS-5000' }), 'onError'],
  ['a lost response', blocking.failure({ errorCode: 'SYSTEM_ERROR', isLost: true }), 'onLost'],
])('a wrong code keeps an order on the step, and %s returns it to the review', async (_, outcome, handler) => {
  const called: string[] = []
  const handlers = Object.fromEntries(['onSuccess', 'onError', 'onLost'].map((name) => [name, () => called.push(name)]))
  function Review() {
    const { sendWithCode } = useOrderWithCode(blocking, handlers)
    return <Text onPress={() => sendWithCode({ card: 7 })}>Block</Text>
  }
  // An earlier code step has left its success in the store.
  const given = [code, triggerOTPDrivenAPIRequestSuccess({})]
  const { happens, sent } = renderScreen(Review, { given, screens: { [ROUTE_POSTLOGIN_OTP]: PostLoginOTPScreen } })
  fireEvent.press(screen.getByText('Block'))
  await happens(code)
  fireEvent.changeText(screen.getByLabelText(/6 digits/), '111111')
  await happens(blocking.failure({ errorCode: 'VERIFY_OTP_10020' }))
  expect([screen.getByText(/2 tries left/), called]).toEqual([expect.anything(), []])
  fireEvent.changeText(screen.getByLabelText(/6 digits/), '123456')
  await happens(outcome)
  expect(sent.filter(blocking.request.match)).toMatchObject(
    ['111111', '123456'].map((otp) => ({ payload: { card: 7 }, proof: { otp, challengeToken: 'token' } })),
  )
  expect([screen.getByText('Block'), called]).toEqual([expect.anything(), [handler]])
})

test('the journey learns that its order was refused, even if the end of the session has closed the step', async () => {
  const onOtherRefusal = jest.fn()
  const order = () => blocking.request({ card: 7 })
  const { happens, type } = open({ order, onOtherRefusal })
  await happens(code)
  type('111111')
  await happens(blocking.failure({ errorCode: 'VERIFY_OTP_10020' }))
  expect(onOtherRefusal).toHaveBeenCalledTimes(1)
  type('123456')
  screen.unmount()
  await happens(blocking.failure({ errorType: 'UNAUTHORIZED' }))
  expect(onOtherRefusal).toHaveBeenCalledTimes(2)
})

test('an order that is answered with HTTP 401 before the sign-in can be sent again with a new code', async () => {
  const { happens, type } = open({ order: () => blocking.request({ card: 7 }) })
  await happens(code)
  type('123456')
  await happens(blocking.failure({ errorType: 'UNAUTHORIZED' }))
  expect(screen.getByText('Try again')).toBeTruthy()
})

test('if only the code is checked, the step shows failures for other reasons', async () => {
  const { happens, type } = open({})
  await happens(code)
  type('123456')
  await happens(triggerOTPDrivenAPIRequestFailure({ errorCode: 'CS-5000' }))
  expect(screen.queryByLabelText(/6 digits/)).toBeNull()
  expect(screen.getByText(/Please start again/)).toBeTruthy()
})

test.each([
  ['no code was sent', generateOTPFailure({ errorCode: 'CS-1019' }), 'We couldn’t send your code', true],
  ['the network was lost', generateOTPFailure({ loading: false }), 'We couldn’t send your code', true],
  [
    'too many codes were requested',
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
])('when %s the step shows it, and offers another code if that helps', async (_, failure, text, canRetry) => {
  const { sent, happens } = open()
  if (!generateOTPFailure.match(failure)) await happens(code)
  await happens(failure)
  expect(screen.getByText(text)).toBeTruthy()
  expect(screen.queryByLabelText(/6 digits/)).toBeNull()
  expect(Boolean(screen.queryByText('Send a new code'))).toBe(canRetry)
  if (!canRetry) return
  fireEvent.press(screen.getByText('Send a new code'))
  expect(sent.at(-1)).toMatchObject({ type: 'GENERATE_OTP_REQUEST' })
  await happens(code)
  expect(screen.getByLabelText(/6 digits/)).toBeTruthy()
})

test('another code can be requested after 60 seconds, which also pass in the background', async () => {
  const { sent, happens } = open()
  await happens(code)
  expect(screen.getByText(/60 seconds/)).toBeTruthy()
  act(() => jest.advanceTimersByTime(59_000))
  expect(screen.getByText(/1 second$/)).toBeTruthy()
  // The phone pauses the app in the background.
  jest.setSystemTime(Date.now() + 60_000)
  act(() => jest.advanceTimersByTime(1000))
  fireEvent.press(screen.getByText('Resend'))
  expect(sent.at(-1)).toMatchObject({ type: 'GENERATE_OTP_REQUEST' })
  await happens(code)
  expect(screen.getByText(/60 seconds/)).toBeTruthy()
})

test('before sign-in the code is checked with the same details with which it was requested', async () => {
  const apiPayload = { identifier: 'a', mobileNumber: '971501230000', flow: 'SIGN_UP' }
  const { sent, happens, type } = open({ apiPayload }, PreLoginOTPScreen as typeof PostLoginOTPScreen)
  expect(sent).toContainEqual(
    expect.objectContaining({ payload: expect.objectContaining({ generationPayload: apiPayload }) }),
  )
  await happens(code)
  expect(screen.getByText('+971 ** *** 0000')).toBeTruthy()
  type('123456')
  expect(sent.at(-1)).toEqual({
    type: 'VALIDATE_OTP_REQUEST',
    handleInlineError: true,
    payload: {
      url: Endpoints.PRELOGIN_OTP_VERIFY_ENDPOINT,
      verificationPayload: { ...apiPayload, otp: '123456', challengeToken: 'token' },
    },
  })
})

test('a finished step ignores the results of a later one on top of it', async () => {
  const [first, second] = [jest.fn(), jest.fn()]
  let openNext!: (otpConfig: OtpConfig) => void
  const Tested = (props: ScreenProps<typeof ROUTE_POSTLOGIN_OTP>) => {
    openNext = (otpConfig) => props.navigation.push('Tested' as typeof ROUTE_POSTLOGIN_OTP, { otpConfig })
    return <PostLoginOTPScreen {...props} />
  }
  const { happens, sent, type } = open({ onSuccessHandler: first, onErrorHandler: first }, Tested)
  await happens(code)
  type('123456')
  await happens(triggerOTPDrivenAPIRequestSuccess('first'))
  await happens(resetOTPData())
  act(() => openNext({ onSuccessHandler: second }))
  await happens(code)
  sent.length = 0
  act(() => jest.advanceTimersByTime(3000))
  expect(sent).toHaveLength(3)
  type('123456')
  await happens(triggerOTPDrivenAPIRequestSuccess('second'))
  expect([first.mock.calls, second.mock.calls]).toEqual([[['first']], [['second']]])
})
