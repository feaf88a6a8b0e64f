import { act, fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { get } from '@/core/network/requests'
import { defineRead, refetchers } from '@/core/state/defineRequest'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { ReviewPage } from './ReviewPage'
import { useDebtCheck } from './useDebtCheck'

const bill = defineRead<string, { due?: number; closed?: boolean }>('BILL_OF_TEST', (id) => get(`/bills/${id}`))

function open(seen: number | undefined, paying = 350) {
  const pay = jest.fn()
  function Review() {
    const debt = useDebtCheck({
      read: bill,
      question: 'water',
      owedIn: ({ due }) => due,
      whyNot: ({ closed = false }) => closed && 'It has moved.',
      seen,
      paying,
    })
    return <ReviewPage summary={{}} price={debt} action={{ label: 'Pay now', onPress: () => pay() }} />
  }
  const app = renderScreen(Review, { routes: [ROUTE_DASHBOARD] })
  fireEvent.press(screen.getByText('Pay now'))
  return { ...app, pay }
}

test.each([
  ['hasn’t changed', bill.success({ due: 350 })],
  ['is missing from the response', bill.success({})],
  ['can’t be fetched', bill.failure({ errorCode: 'X' })],
  ['has grown, but is only paid in part', bill.success({ due: 900 }), 100],
])('a debt that %s is paid at once', async (_, response, paying = 350) => {
  const { happens, pay } = open(350, paying)
  expect(pay).not.toHaveBeenCalled()
  await happens(response)
  expect(pay).toHaveBeenCalledTimes(1)
})

test('an unknown debt is paid without a check', () => {
  expect(open(undefined).pay).toHaveBeenCalledTimes(1)
})

test('after a timeout the debt is paid unchecked', async () => {
  jest.useFakeTimers()
  const { pay } = open(350)
  await act(() => jest.advanceTimersByTimeAsync(5000))
  jest.useRealTimers()
  expect(pay).toHaveBeenCalledTimes(1)
})

test('other screens refetch a debt that has changed, and no other debt', async () => {
  const refetch = jest.fn()
  refetchers.set(bill.request.type, new Set([refetch]))
  const { happens } = open(350)
  await happens(bill.success({ due: 20 }))
  refetchers.delete(bill.request.type)
  const [[isMeant]] = refetch.mock.calls
  expect(['water', 'power'].filter(isMeant)).toEqual(['water'])
})

test.each([
  [20, /There is now AED\s20.00 to pay. You are about to pay AED\s350.00/, 'Change the amount'],
  [0, /There is nothing left to pay/, 'Don’t pay'],
])('a debt that has become %i is paid only after the customer confirms', async (due, words, leave) => {
  const { happens, pay } = open(350)
  await happens(bill.success({ due }))
  expect(screen.getByText(words)).toBeTruthy()
  expect(pay).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText(/^Pay AED/))
  expect(pay).toHaveBeenCalledTimes(1)

  fireEvent.press(screen.getByText('Pay now'))
  await happens(bill.success({ due: due + 1 }))
  fireEvent.press(screen.getByText(due ? leave : 'Change the amount'))
  expect(pay).toHaveBeenCalledTimes(1)
  expect(screen.getByText(ROUTE_DASHBOARD)).toBeTruthy()
})

test.each([0, 350])('where nothing can be paid any more, the customer can only leave (%i seen)', async (seen) => {
  const { happens, pay } = open(seen)
  await happens(bill.success({ due: 0, closed: true }))
  expect(screen.getByText('It has moved.')).toBeTruthy()
  expect(screen.queryByText(/^Pay AED/)).toBeNull()
  fireEvent.press(screen.getByText('Don’t pay'))
  expect(pay).not.toHaveBeenCalled()
})
