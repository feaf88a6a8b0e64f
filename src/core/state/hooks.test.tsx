import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import { ROUTE_CMN_MESSAGE, ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { get, post } from '@/core/network/requests'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { defineOrder, defineRead, refetchers } from './defineRequest'
import { clearValidatedSession, validatedSession } from './globalActions'
import { type OrderHandlers, useOrder } from './useOrder'
import { useFreshRead } from './useFreshRead'
import { useRead } from './useRead'
import { useUpToDate } from './useUpToDate'

const card = defineRead<string, string>('CARD', (id) => get(`/cards/${id}`))
const payment = defineOrder<number, object>('PAYMENT', (amount) => post('/pay', { amount }))

test('a read shows only the response to its own request, and refetches on retry', async () => {
  function Card() {
    const [id, setId] = useState('one')
    const { response, loading, error, retry } = useRead(card, id)
    return (
      <>
        <Text onPress={() => setId('other')}>next</Text>
        <Text onPress={retry}>{[response, loading && 'loading', error && 'failed'].filter(Boolean).join(' ')}</Text>
      </>
    )
  }
  const { happens, sent } = renderScreen(Card, { given: [card.success('left behind')] })
  expect(screen.getByText('loading')).toBeTruthy()
  await happens(card.success('first'))
  fireEvent.press(screen.getByText('first'))
  expect(screen.getByText('first loading')).toBeTruthy()
  fireEvent.press(screen.getByText('next'))
  expect(screen.getByText('loading')).toBeTruthy()
  await happens(card.failure({}))
  expect(screen.getByText('failed')).toBeTruthy()
  expect(sent.filter(card.request.match).map(({ payload }) => payload)).toEqual(['one', 'one', 'other'])
})

test('a retry refetches all failed reads of the screen, and only a refusal calls onError', async () => {
  const limit = defineRead('LIMIT', () => get('/limit'))
  const onError = jest.fn()
  function Cash() {
    const parts = [useRead(card, 'one', { onError }), useRead(limit)]
    return parts.map(({ error, retry }, at) => error && <Text key={at} onPress={retry}>{`try ${at} again`}</Text>)
  }
  const { happens, sent } = renderScreen(Cash)
  await happens(card.failure({ isUnheard: true }))
  await happens(limit.failure({ isUnheard: true }))
  fireEvent.press(screen.getByText('try 0 again'))
  expect(screen.queryByText(/again/)).toBeNull()
  expect([card, limit].map(({ request }) => sent.filter(request.match).length)).toEqual([2, 2])
  expect(onError).not.toHaveBeenCalled()
  await happens(card.failure({ errorCode: 'X' }))
  expect(onError).toHaveBeenCalledTimes(1)
})

test('a retry doesn’t refetch the failed reads of a covered screen', async () => {
  const limit = defineRead('LIMIT_ABOVE', () => get('/limit'))
  const Covered = () => <Text>{useRead(card, 'one').error && 'failed'}</Text>
  const Top = () => <Text onPress={useRead(limit).retry}>try again</Text>
  const { happens, sent } = renderScreen(Covered, { screens: { [ROUTE_CMN_MESSAGE]: Top } })
  await happens(card.failure({ errorCode: 'X' }))
  await act(async () => navigate(ROUTE_CMN_MESSAGE, { info: {} }))
  await happens(limit.failure({ isUnheard: true }))
  fireEvent.press(screen.getByText('try again'))
  expect([card, limit].map(({ request }) => sent.filter(request.match).length)).toEqual([1, 2])
})

describe('when the app or the screen is focused again', () => {
  const debt = defineRead<void, { due: number }>('DEBT', () => get('/debt'))
  const countries = defineRead<void, { due: number }>('COUNTRIES_OF_TEST', () => get('/countries'), { lasts: true })
  afterEach(() => jest.restoreAllMocks())

  async function open(read = debt, use = useRead, time = '12:00') {
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(`2026-12-05T${time}:00+04:00`))
    const onSuccess = jest.fn()
    const onError = jest.fn()
    const Debt = () => {
      const { response, loading, error } = use(read, undefined, { onSuccess, onError })
      return <Text>{[response?.due, loading && 'loading', error && 'failed'].filter(Boolean).join(' ')}</Text>
    }
    const app = renderScreen(Debt, { given: [validatedSession()], routes: [ROUTE_CMN_MESSAGE] })
    await app.happens(read.success({ due: 500 }))
    const refetchCount = () => app.sent.filter(read.request.match).length - 1
    const resumeAfter = async (time: number) => {
      await app.happens(clearValidatedSession())
      now.mockReturnValue(Date.now() + time)
      await app.happens(validatedSession())
    }
    return { ...app, refetchCount, resumeAfter, onSuccess, onError }
  }

  test.each([
    [0, 'a minute in another app', 60_000, '12:00', useRead, debt],
    [1, 'five minutes', 5 * 60_000, '12:00', useRead, debt],
    [1, 'a minute over midnight', 60_000, '23:59', useRead, debt],
    [1, 'a minute, with useFreshRead', 60_000, '12:00', useFreshRead, debt],
    [0, 'five minutes, if the response lasts', 5 * 60_000, '23:59', useRead, countries],
  ])('refetches %i times after %s', async (times, _, away, time, use, read) => {
    const { refetchCount, resumeAfter } = await open(read, use, time)
    await resumeAfter(away)
    expect(refetchCount()).toBe(times)
  })

  test('a refetch keeps the page, ignores a failure and only reports a new response', async () => {
    const { happens, refetchCount, resumeAfter, onSuccess, onError } = await open()
    await resumeAfter(5 * 60_000)
    expect(screen.getByText('500')).toBeTruthy()
    await happens(debt.failure({ errorCode: 'X' }))
    expect(screen.getByText('500')).toBeTruthy()
    expect(onError).not.toHaveBeenCalled()
    await resumeAfter(1000)
    await happens(debt.success({ due: 500 }))
    expect(onSuccess).toHaveBeenCalledTimes(1)
    await resumeAfter(6 * 60_000)
    await happens(debt.success({ due: 20 }))
    expect(screen.getByText('20')).toBeTruthy()
    expect([onSuccess.mock.calls.length, refetchCount()]).toEqual([2, 3])
  })

  test('a failure is reported once, and stays visible until a refetch succeeds', async () => {
    const { happens, refetchCount, resumeAfter, onError } = await open()
    await act(async () => refetchers.get(debt.request.type)?.forEach((refetch) => refetch()))
    await happens(debt.failure({ errorCode: 'X' }))
    await resumeAfter(1000)
    expect(refetchCount()).toBe(2)
    // Not "loading": a page that still shows its form would replace it with a loader, and lose the input.
    expect(screen.getByText('failed')).toBeTruthy()
    await happens(debt.failure({ errorCode: 'X' }))
    expect(onError).toHaveBeenCalledTimes(1)
    await resumeAfter(1000)
    await happens(debt.success({ due: 500 }))
    expect(screen.getByText('500')).toBeTruthy()
  })

  test('a covered screen refetches only when it is focused again', async () => {
    const { refetchCount, resumeAfter } = await open()
    await act(async () => navigate(ROUTE_CMN_MESSAGE, { info: { heading: 'Over it' } }))
    await resumeAfter(5 * 60_000)
    expect(refetchCount()).toBe(0)
    await act(async () => goBackToPreviousRoute())
    expect(refetchCount()).toBe(1)
  })
})

test('a screen is not rendered again because another one covers it', async () => {
  const render = jest.fn()
  function Card() {
    render()
    return <Text>{useRead(card, 'one').response}</Text>
  }
  const { happens } = renderScreen(Card, { routes: [ROUTE_CMN_MESSAGE] })
  await happens(card.success('first'))
  const { length } = render.mock.calls
  await act(async () => navigate(ROUTE_CMN_MESSAGE, { info: {} }))
  await act(async () => goBackToPreviousRoute())
  expect(render).toHaveBeenCalledTimes(length)
})

test('after a refusal the page stays as it is, and after a change `hidesStale` hides the old response', async () => {
  const alerts = defineRead<void, string>('ALERTS', () => get('/alerts'))
  const saving = defineOrder('SAVE_ALERTS', () => post('/alerts'), { refreshes: [alerts] })
  function Alerts() {
    const { response, loading, error } = useRead(alerts, undefined, { hidesStale: true })
    const { send } = useOrder(saving, { onError: () => undefined })
    return (
      <Text onPress={() => send()}>
        {[response, loading && 'loading', error && 'failed'].filter(Boolean).join(' ')}
      </Text>
    )
  }
  const { happens, sent } = renderScreen(Alerts)
  await happens(alerts.success('old'))
  fireEvent.press(screen.getByText('old'))
  await happens(saving.failure({ errorCode: 'X' }))
  expect(sent.filter(alerts.request.match)).toHaveLength(2)
  await happens(alerts.failure({ isUnheard: true }))
  fireEvent.press(screen.getByText('old'))
  await happens(saving.success({}))
  expect(screen.getByText('loading')).toBeTruthy()
  await happens(alerts.success('new'))
  expect(screen.getByText('new')).toBeTruthy()
})

test('a stale read is refetched even if its screen unmounts with the order', async () => {
  const balance = defineRead<void, string>('BALANCE', () => get('/balance'))
  const Balance = () => <Text>{useRead(balance).response}</Text>
  const { happens, sent } = renderScreen(Balance)
  await happens(balance.success('old'))
  await act(async () => {
    for (const refetch of refetchers.get(balance.request.type) ?? []) refetch()
    screen.unmount()
  })
  expect(sent.filter(balance.request.match)).toHaveLength(2)
})

function pay(handlers: OrderHandlers<number, object>) {
  function Review() {
    const { send, waiting } = useOrder(payment, handlers)
    return <Text onPress={() => send(5)}>{waiting ? 'waiting' : 'pay'}</Text>
  }
  const app = renderScreen(Review, {
    given: [payment.success({ earlier: true })],
    routes: [ROUTE_DASHBOARD, ROUTE_CMN_MESSAGE],
  })
  fireEvent.press(screen.getByText('pay'))
  return app
}

test('details are sent only if they differ from those that the bank has', async () => {
  const onSuccess = jest.fn()
  function Details() {
    const { bringUpToDate } = useUpToDate(payment, 5, { onSuccess })
    return [5, 6].map((amount) => (
      <Text key={amount} onPress={() => void bringUpToDate(amount)}>{`pay ${amount}`}</Text>
    ))
  }
  const { happens, sent } = renderScreen(Details)
  for (const amount of [5, 6, 6, 5]) {
    fireEvent.press(screen.getByText(`pay ${amount}`))
    await happens(payment.success({}))
  }
  expect(sent.filter(payment.request.match).map(({ payload }) => payload)).toEqual([6, 5])
  expect(onSuccess).toHaveBeenCalledTimes(4)
})

test('a pending order isn’t sent again, and only its own outcome is handled', async () => {
  const onSuccess = jest.fn()
  const { happens, sent } = pay({ onSuccess })
  fireEvent.press(screen.getByText('waiting'))
  await happens(payment.success({}))
  await happens(payment.success({ later: true }))
  expect(sent.filter(payment.request.match)).toHaveLength(1)
  expect(onSuccess.mock.calls).toEqual([[{}, 5]])
  expect(screen.getByText('pay')).toBeTruthy()
})

test.each([
  ['a refusal', { errorCode: 'UNHEARD_OF' }, undefined, 'message'],
  ['a refusal with a text for the banner', { errorCode: 'CS-1045' }, undefined, 'banner'],
  ['a refusal that the screen handles', { errorCode: 'CS-1045' }, 'handles', 'screen'],
  ['a lost order, which onError doesn’t handle', { isLost: true }, 'handles', 'message'],
  ['a lost connection, which it doesn’t handle either', { isUnheard: true }, 'handles', 'message'],
  ['the end of the session', { errorType: 'UNAUTHORIZED' }, 'handles', ''],
])('%s is shown in one place at most', async (_, error, handles, by) => {
  const onError = jest.fn()
  const { happens, store } = pay(handles ? { onError } : {})
  await happens(payment.failure(error))
  const shownBy = [
    screen.queryByText(ROUTE_CMN_MESSAGE) && 'message',
    store.getState().errorReducer.error && 'banner',
    onError.mock.calls.length && 'screen',
  ]
  expect(shownBy.filter(Boolean).join()).toBe(by)
})

test('an effect may send an order, also that of a child component', () => {
  const Part = ({ isReady, send }: { isReady: boolean; send: (amount: number) => unknown }) => {
    useOnFocus(() => isReady && send(5), isReady)
    return null
  }
  function Review() {
    const [isReady, setReady] = useState(false)
    const { send } = useOrder(payment)
    return (
      <Text onPress={() => setReady(true)}>
        ready
        <Part isReady={isReady} send={send} />
      </Text>
    )
  }
  const { sent } = renderScreen(Review)
  fireEvent.press(screen.getByText('ready'))
  expect(sent.filter(payment.request.match)).toHaveLength(1)
})

test('after its screen has unmounted, the app shows the outcome of an order, and no handler is called', async () => {
  const onSuccess = jest.fn()
  const { store } = pay({ onSuccess })
  screen.unmount()
  await act(async () => void store.dispatch(payment.success({})))
  expect(onSuccess).not.toHaveBeenCalled()
  expect(store.getState().errorReducer.error).toMatchObject({ success: true })
})
