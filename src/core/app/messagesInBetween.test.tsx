import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { type ReactNode, useState } from 'react'
import { Text } from 'react-native'
import { CustomTextInput } from '@/core/components/forms/CustomTextInput'
import { Switch } from '@/core/components/forms/Switch'
import { Page } from '@/core/components/layouts/Page'
import CommonMessageScreen from '@/core/components/messages/CommonMessageScreen'
import { ResultPage } from '@/core/components/messages/ResultPage'
import { Slider } from '@/core/components/sliders/Slider'
import { buildConfig } from '@/core/config/buildConfig'
import { openIncomingLink } from '@/core/navigation/linking'
import { openWhenFree } from '@/core/navigation/openWhenFree'
import {
  backToDashboard,
  finishJourney,
  getCurrentRoute,
  goBackToPreviousRoute,
  navigate,
  oncePageIsFree,
  startOver,
} from '@/core/navigation/navigationService'
import { NAVIGATOR_PRE_LOGIN, ROUTE_CMN_MESSAGE, ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { registerJourneys, journey, type Screen, screen as declare } from '@/core/navigation/screens'
import { useBlockLeaving } from '@/core/navigation/leaveGuard'
import { CoveredContext } from '@/core/navigation/useIsInFront'
import { notifyPageChange } from '@/core/navigation/pageChanges'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { clearValidatedSession, validatedSession } from '@/core/state/globalActions'
import { useLazyRead, useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { renderScreen } from '../../../scripts/jest/renderScreen'

const message = `${buildConfig.DEEPLINK_PREFIX}Postlogin/Gold`
const tapMessage = () => act(async () => openIncomingLink(message))

function Form() {
  const [amount, setAmount] = useState('')
  return <CustomTextInput label="Amount" value={amount} onChangeText={setAmount} />
}

function openPage(Tested: () => ReactNode, { hub = false } = {}) {
  const screens = { [ROUTE_CMN_MESSAGE]: CommonMessageScreen as Screen }
  const app = renderScreen(Tested, { routes: [ROUTE_DASHBOARD, 'Gold'], screens })
  registerJourneys([
    journey('signedIn', undefined, {
      Gold: declare({ entry: true, needs: null }),
      Tested: declare({ hub, needs: null }),
    }),
  ])
  act(() => void app.store.dispatch(validatedSession()))
  return app
}

const openForm = (options?: { hub: boolean }) => openPage(Form, options)

async function seeGoldOverHome() {
  await waitFor(() => expect(getCurrentRoute()).toBe('Gold'))
  act(() => goBackToPreviousRoute())
  expect(getCurrentRoute()).toBe(ROUTE_DASHBOARD)
}

test('a tapped message opens over the home, and asks before it closes a filled form', async () => {
  openForm()
  fireEvent.changeText(screen.getByLabelText('Amount'), '50')
  await tapMessage()
  expect(getCurrentRoute()).toBe('Tested')
  await act(async () => fireEvent.press(screen.getByText('Stay and continue')))
  await tapMessage()
  await act(async () => fireEvent.press(screen.getByText('Leave')))
  await seeGoldOverHome()
})

test('the answer to the exit sheet counts for the newest message, even if that may not open yet', async () => {
  openForm()
  fireEvent.changeText(screen.getByLabelText('Amount'), '50')
  await tapMessage()
  const later = Date.now() + 60_000
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0)
  await act(async () => openWhenFree(() => () => navigate(ROUTE_CMN_MESSAGE, { info: {} }), { whenSettled: true }))
  clock.mockReturnValue(later)
  await act(async () => fireEvent.press(screen.getByText('Leave')))
  await waitFor(() => expect(getCurrentRoute()).toBe(ROUTE_CMN_MESSAGE))
  clock.mockRestore()
})

test.each([
  ['a switch', () => <Switch aria-label="Field" />, 'valueChange', true],
  [
    'a slider',
    () => (
      <Slider
        accessibilityLabel="Field"
        minimumValue={0}
        maximumValue={9}
        step={1}
        minimumTrackTintColor=""
        maximumTrackTintColor=""
        onValueChange={() => undefined}
      />
    ),
    'slidingStart',
    1,
  ],
])('%s counts as input, too', async (_, Field, event, value) => {
  openPage(Field)
  fireEvent(screen.getByLabelText('Field'), event, value)
  await tapMessage()
  expect(screen.getByText('Leave')).toBeTruthy()
})

test('a message closes a page in the same way as its close control, with the same question', async () => {
  const onExit = jest.fn(() => finishJourney())
  openPage(() => <Page onExit={onExit} exitText="Your application is kept." />)
  await tapMessage()
  expect(screen.getByText('Your application is kept.')).toBeTruthy()
  expect(onExit).not.toHaveBeenCalled()
  await act(async () => fireEvent.press(screen.getByText('Leave')))
  expect(onExit).toHaveBeenCalledTimes(1)
  await seeGoldOverHome()
})

const payment = defineOrder('SLOW_PAYMENT', () => post('/pay'))
let coverAll = (_isCovered: boolean) => {}

test('nothing replaces the outcome of an order until it is closed', async () => {
  const { happens } = openPage(function Payment() {
    const [isPaid, setIsPaid] = useState(false)
    const { send } = useOrder(payment, { onSuccess: () => setIsPaid(true) })
    if (!isPaid) return <Text onPress={() => void send()}>Pay</Text>
    return <ResultPage title="Paid" action={{ label: 'Done', onPress: () => backToDashboard() }} />
  })
  await act(async () => fireEvent.press(screen.getByText('Pay')))
  const openUpdate = jest.fn()
  oncePageIsFree(openUpdate)
  await tapMessage()
  await happens(payment.success({}))
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)))
  expect(getCurrentRoute()).toBe('Tested')
  expect(openUpdate).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('Done'))
  await seeGoldOverHome()
  await waitFor(() => expect(openUpdate).toHaveBeenCalledTimes(1))
})

test('nothing replaces the outcome of an order whose page has closed', async () => {
  const { happens } = openPage(() => {
    const { send } = useOrder(payment)
    return <Text onPress={() => void send()}>Pay</Text>
  })
  await act(async () => fireEvent.press(screen.getByText('Pay')))
  await act(async () => backToDashboard())
  await happens(payment.failure({ isLost: true }))
  await tapMessage()
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)))
  expect(getCurrentRoute()).toBe(ROUTE_CMN_MESSAGE)
  await act(async () => fireEvent.press(screen.getByText('Check my accounts')))
  await seeGoldOverHome()
})

test('a result page without an order doesn’t delay a message', async () => {
  openPage(function SignIn() {
    const [isWaiting, setIsWaiting] = useState(true)
    useBlockLeaving(isWaiting)
    if (isWaiting) return <Text onPress={() => setIsWaiting(false)}>Log in</Text>
    return <ResultPage variant="error" title="Your login is on hold" />
  })
  await act(async () => fireEvent.press(screen.getByText('Log in')))
  await tapMessage()
  await seeGoldOverHome()
})

test.each([
  ['"Leave"', 0, () => screen.getByText('Leave')],
  ['"Stay and continue"', 1, () => screen.getByText('Stay and continue')],
  ['a tap beside the sheet', 0, () => screen.getByTestId('dismissSlideUpModal', { includeHiddenElements: true })],
])(
  'an order that is due while the exit sheet is open is sent only if the customer stays: %s',
  async (_, times, getAnswer) => {
    let pay = () => {}
    const { sent } = openPage(function Review() {
      const { send } = useOrder(payment)
      pay = () => void send()
      return <Page onExit={() => finishJourney()} />
    })
    fireEvent.press(screen.getByLabelText('Close'))
    await act(async () => pay())
    const orders = () => sent.filter(payment.request.match)
    expect(orders()).toHaveLength(0)
    await act(async () => fireEvent.press(getAnswer()))
    expect(orders()).toHaveLength(times)
  },
)

test.each([
  ['the network is lost', () => fireEvent.press(screen.getByLabelText('Close')), () => coverAll(true)],
  ['another message is tapped', tapMessage, tapMessage],
])('an order waits until the exit sheet is answered, also when %s meanwhile', async (_, askToLeave, happen) => {
  function Review() {
    const { send } = useOrder(payment)
    return (
      <Page onExit={() => finishJourney()}>
        <Form />
        <Text onPress={() => void send()}>Pay</Text>
      </Page>
    )
  }
  const { sent } = openPage(function Covered() {
    const [isCovered, setIsCovered] = useState(false)
    coverAll = setIsCovered
    return (
      <CoveredContext value={isCovered}>
        <Review />
      </CoveredContext>
    )
  })
  fireEvent.changeText(screen.getByLabelText('Amount'), '50')
  await act(async () => askToLeave())
  await act(async () => fireEvent.press(screen.getByText('Pay')))
  await act(async () => happen())
  expect(sent.filter(payment.request.match)).toHaveLength(0)
  await act(async () => coverAll(false))
  await act(async () => fireEvent.press(screen.getByText('Stay and continue')))
  expect(sent.filter(payment.request.match)).toHaveLength(1)
})

test.each(['an empty form', 'the filter of a list'])('%s closes without a question', async (what) => {
  const hub = what !== 'an empty form'
  openForm({ hub })
  if (hub) fireEvent.changeText(screen.getByLabelText('Amount'), '50')
  await tapMessage()
  await seeGoldOverHome()
})

test('a message that is tapped after a longer break waits until the session is confirmed', async () => {
  const { store } = openForm()
  act(() => void store.dispatch(clearValidatedSession()))
  await tapMessage()
  expect(getCurrentRoute()).toBe('Tested')
  act(() => void store.dispatch(validatedSession()))
  await act(async () => notifyPageChange())
  await seeGoldOverHome()
})

test('a message that is tapped during an order is stored for the next sign-in if the session ends', async () => {
  const { store } = renderScreen(
    function Order() {
      useBlockLeaving(true)
      return null
    },
    { routes: [ROUTE_DASHBOARD, 'Gold', NAVIGATOR_PRE_LOGIN] },
  )
  registerJourneys([
    journey('signedIn', undefined, { Gold: declare({ entry: true, needs: null }), Tested: declare({ needs: null }) }),
  ])
  act(() => void store.dispatch(validatedSession()))
  await tapMessage()
  await act(async () => startOver(NAVIGATOR_PRE_LOGIN))
  await act(async () => new Promise((done) => setTimeout(done)))
  expect(store.getState().app.setup.deeplinkInitialObj).toMatchObject({ screen: 'Gold' })
})

const offer = defineRead<void, string>('SLOW_OFFER', () => get('/offer'))

test.each(['read', 'ask'])('a late response navigates only when its page is focused again (%s)', async (way) => {
  const { happens } = renderScreen(
    function Waiting() {
      const goOn = () => navigate(ROUTE_CMN_MESSAGE, { info: {} } as never)
      useRead(offer, undefined, { skip: way === 'ask', onSuccess: goOn })
      const { send } = useLazyRead(offer, { onSuccess: goOn })
      return <Text onPress={() => send(undefined)}>ask</Text>
    },
    { routes: ['Elsewhere', ROUTE_CMN_MESSAGE] },
  )
  if (way === 'ask') fireEvent.press(screen.getByText('ask'))
  act(() => (navigate as (name: string) => void)('Elsewhere'))
  await happens(offer.success('an offer'))
  expect(getCurrentRoute()).toBe('Elsewhere')
  await act(async () => goBackToPreviousRoute())
  expect(getCurrentRoute()).toBe(ROUTE_CMN_MESSAGE)
})
