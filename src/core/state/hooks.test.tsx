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

test('a read shows the answer to its own question only, and asks again when told', async () => {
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

test('one press tries all again that has failed, and only a refusal reaches the handler', async () => {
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

test('a press on one page asks for nothing that has failed beneath it', async () => {
  const limit = defineRead('LIMIT_ABOVE', () => get('/limit'))
  const Beneath = () => <Text>{useRead(card, 'one').error && 'failed'}</Text>
  const Above = () => <Text onPress={useRead(limit).retry}>try again</Text>
  const { happens, sent } = renderScreen(Beneath, { screens: { [ROUTE_CMN_MESSAGE]: Above } })
  await happens(card.failure({ errorCode: 'X' }))
  await act(async () => navigate(ROUTE_CMN_MESSAGE, { info: {} }))
  await happens(limit.failure({ isUnheard: true }))
  fireEvent.press(screen.getByText('try again'))
  expect([card, limit].map(({ request }) => sent.filter(request.match).length)).toEqual([1, 2])
})

describe('when the customer comes back', () => {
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
    const asked = () => app.sent.filter(read.request.match).length - 1
    const turnAway = async (time: number) => {
      await app.happens(clearValidatedSession())
      now.mockReturnValue(Date.now() + time)
      await app.happens(validatedSession())
    }
    return { ...app, asked, turnAway, onSuccess, onError }
  }

  test.each([
    [0, 'a glance at another app', 60_000, '12:00', useRead, debt],
    [1, 'a while', 5 * 60_000, '12:00', useRead, debt],
    [1, 'a glance over midnight', 60_000, '23:59', useRead, debt],
    [1, 'a glance, where every minute counts', 60_000, '12:00', useFreshRead, debt],
    [0, 'a while, where nothing changes', 5 * 60_000, '23:59', useRead, countries],
  ])('the bank is asked %i times after %s', async (times, _, away, time, use, read) => {
    const { asked, turnAway } = await open(read, use, time)
    await turnAway(away)
    expect(asked()).toBe(times)
  })

  test('the page stands meanwhile, outlives a failure and shows only what is new', async () => {
    const { happens, asked, turnAway, onSuccess, onError } = await open()
    await turnAway(5 * 60_000)
    expect(screen.getByText('500')).toBeTruthy()
    await happens(debt.failure({ errorCode: 'X' }))
    expect(screen.getByText('500')).toBeTruthy()
    expect(onError).not.toHaveBeenCalled()
    await turnAway(1000)
    await happens(debt.success({ due: 500 }))
    expect(onSuccess).toHaveBeenCalledTimes(1)
    await turnAway(6 * 60_000)
    await happens(debt.success({ due: 20 }))
    expect(screen.getByText('20')).toBeTruthy()
    expect([onSuccess.mock.calls.length, asked()]).toEqual([2, 3])
  })

  test('a failure is told once, and stays until the bank answers', async () => {
    const { happens, asked, turnAway, onError } = await open()
    await act(async () => refetchers.get(debt.request.type)?.forEach((askAgain) => askAgain()))
    await happens(debt.failure({ errorCode: 'X' }))
    await turnAway(1000)
    expect(asked()).toBe(2)
    // A page that shows its form all the same would lose what was typed to a loader.
    expect(screen.getByText('failed')).toBeTruthy()
    await happens(debt.failure({ errorCode: 'X' }))
    expect(onError).toHaveBeenCalledTimes(1)
    await turnAway(1000)
    await happens(debt.success({ due: 500 }))
    expect(screen.getByText('500')).toBeTruthy()
  })

  test('what lies beneath another screen waits until it is in front', async () => {
    const { asked, turnAway } = await open()
    await act(async () => navigate(ROUTE_CMN_MESSAGE, { info: { heading: 'Over it' } }))
    await turnAway(5 * 60_000)
    expect(asked()).toBe(0)
    await act(async () => goBackToPreviousRoute())
    expect(asked()).toBe(1)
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

test('what an order has changed is asked for also when the screen that reads it closes with the order', async () => {
  const balance = defineRead<void, string>('BALANCE', () => get('/balance'))
  const Balance = () => <Text>{useRead(balance).response}</Text>
  const { happens, sent } = renderScreen(Balance)
  await happens(balance.success('old'))
  await act(async () => {
    for (const askAgain of refetchers.get(balance.request.type) ?? []) askAgain()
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

test('details are sent whenever they differ from what the bank took last', async () => {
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

test('an order waits for its own outcome and is sent once', async () => {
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
  ['a refusal with a line of its own', { errorCode: 'CS-1045' }, undefined, 'banner'],
  ['a refusal that the screen takes', { errorCode: 'CS-1045' }, 'takes', 'screen'],
  ['a lost answer, which is no refusal', { isLost: true }, 'takes', 'message'],
  ['a lost connection, which is none either', { isUnheard: true }, 'takes', 'message'],
  ['the end of the session', { errorType: 'UNAUTHORIZED' }, 'takes', ''],
])('%s is told once', async (_, error, takes, by) => {
  const onError = jest.fn()
  const { happens, store } = pay(takes ? { onError } : {})
  await happens(payment.failure(error))
  const told = [
    screen.queryByText(ROUTE_CMN_MESSAGE) && 'message',
    store.getState().errorReducer.error && 'banner',
    onError.mock.calls.length && 'screen',
  ]
  expect(told.filter(Boolean).join()).toBe(by)
})

test('an effect may send, also one of a part of the screen', () => {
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

test('whoever has left before the answer hears of it, and the screen does not', async () => {
  const onSuccess = jest.fn()
  const { store } = pay({ onSuccess })
  screen.unmount()
  await act(async () => void store.dispatch(payment.success({})))
  expect(onSuccess).not.toHaveBeenCalled()
  expect(store.getState().errorReducer.error).toMatchObject({ success: true })
})
