import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CMN_MESSAGE, ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { whenFreeToLeave } from '@/core/navigation/staying'
import { useOnVisit } from '@/core/navigation/useOnOpen'
import { get, post } from '@/core/network/requests'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { defineOrder, defineRead, readers } from './defineRequest'
import { type OrderHandlers, useOrder } from './useOrder'
import { useRead } from './useRead'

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

test('what an order has changed is asked for also when the screen that reads it closes with the order', async () => {
  const balance = defineRead<void, string>('BALANCE', () => get('/balance'))
  const Balance = () => <Text>{useRead(balance).response}</Text>
  const { happens, sent } = renderScreen(Balance)
  await happens(balance.success('old'))
  await act(async () => {
    for (const askAgain of readers.get(balance.request.type) ?? []) askAgain()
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

test('a message that is tapped while an order waits opens once its outcome has been read', async () => {
  const { happens } = pay({})
  const message = jest.fn()
  whenFreeToLeave(message)
  await happens(payment.failure({ isLost: true }))
  await act(() => new Promise((resolve) => setTimeout(resolve)))
  expect(screen.getByText(ROUTE_CMN_MESSAGE)).toBeTruthy()
  expect(message).not.toHaveBeenCalled()
  await act(async () => backToDashboard())
  await waitFor(() => expect(message).toHaveBeenCalledTimes(1))
})

test('an effect may send, also one of a part of the screen', () => {
  const Part = ({ isReady, send }: { isReady: boolean; send: (amount: number) => unknown }) => {
    useOnVisit(() => isReady && send(5), isReady)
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
