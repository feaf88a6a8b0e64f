import { act, fireEvent, screen } from '@testing-library/react-native'
import { get } from '@/core/network/requests'
import { defineRead, refetchers } from '@/core/state/defineRequest'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { ReviewPage } from './ReviewPage'
import { usePrice } from './usePrice'

const premium = defineRead<string, { yearly: number }>('PREMIUM_OF_TEST', (id) => get(`/premiums/${id}`))

const pay = jest.fn()
function Review({ chargesCurrentPrice, known }: { chargesCurrentPrice?: boolean; known?: { yearly: number } }) {
  const price = usePrice(premium, 'life', ({ yearly }) => yearly, { chargesCurrentPrice, known, isPrice: true })
  const yearly = price.response?.yearly
  return (
    <ReviewPage
      summary={{}}
      price={price}
      onExit={() => {}}
      action={{ label: `Pay ${yearly}`, onPress: () => pay(yearly) }}
    />
  )
}
const refetchAll = () => act(() => refetchers.get(premium.request.type)?.forEach((refetch) => refetch()))

beforeEach(() => pay.mockReset())

test('a changed price is shown first, and paid with the next press', async () => {
  const { happens } = renderScreen(Review)
  await happens(premium.success({ yearly: 60 }))
  const refetchCovered = jest.fn()
  refetchers.get(premium.request.type)?.add(refetchCovered)
  fireEvent.press(screen.getByText('Pay 60'))
  await happens(premium.success({ yearly: 65 }))
  expect(screen.getByText(/The price has changed/)).toBeTruthy()
  expect(pay).not.toHaveBeenCalled()
  expect(refetchCovered).toHaveBeenCalledTimes(1)
  // The price that was shown is paid, even if the next check fails.
  fireEvent.press(screen.getByText('Pay 65'))
  await happens(premium.failure({ errorCode: 'X' }))
  expect(pay.mock.calls).toEqual([[65]])
  expect(screen.queryByText(/The price has changed/)).toBeNull()

  // As after a refusal.
  refetchAll()
  await happens(premium.success({ yearly: 70 }))
  expect(screen.getByText(/The price has changed/)).toBeTruthy()
  expect(screen.getByText('Pay 70')).toBeTruthy()
})

test('a press at the moment when the page’s own response changes the price is ignored', async () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(5000)
  const { happens } = renderScreen(() => <Review known={{ yearly: 60 }} />)
  await happens(premium.success({ yearly: 65 }))
  fireEvent.press(screen.getByText('Pay 65'))
  // A busy phone hears the finger late.
  now.mockReturnValue(9000)
  fireEvent.press(screen.getByText('Pay 65'), { nativeEvent: { timestamp: 5700 } })
  await happens(premium.success({ yearly: 65 }))
  expect(pay).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('Pay 65'))
  await happens(premium.success({ yearly: 65 }))
  expect(pay.mock.calls).toEqual([[65]])
  now.mockRestore()
})

test('nothing is sent if the customer dismisses the exit sheet before the check has ended, until they confirm again', async () => {
  const { happens } = renderScreen(Review)
  await happens(premium.success({ yearly: 60 }))
  fireEvent.press(screen.getByText('Pay 60'))
  fireEvent.press(screen.getByLabelText('Close'))
  await act(async () => fireEvent.press(screen.getByTestId('dismissSlideUpModal', { includeHiddenElements: true })))
  await happens(premium.success({ yearly: 60 }))
  expect(pay).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('Pay 60'))
  await happens(premium.success({ yearly: 60 }))
  expect(pay).toHaveBeenCalledTimes(1)
})

test('a price that the page receives during a check that times out is shown before it is paid', async () => {
  jest.useFakeTimers()
  const { happens } = renderScreen(Review)
  await happens(premium.success({ yearly: 60 }))
  fireEvent.press(screen.getByText('Pay 60'))
  refetchAll()
  await happens(premium.success({ yearly: 65 }))
  await act(() => jest.advanceTimersByTimeAsync(5000))
  jest.useRealTimers()
  expect(screen.getByText('Pay 65')).toBeTruthy()
  expect(pay).not.toHaveBeenCalled()
})

test('an order without a price in its payload waits longer for the check, and isn’t sent without a response', async () => {
  jest.useFakeTimers()
  const { happens } = renderScreen(() => <Review chargesCurrentPrice />)
  await happens(premium.success({ yearly: 60 }))
  fireEvent.press(screen.getByText('Pay 60'))
  await act(() => jest.advanceTimersByTimeAsync(20_000))
  await happens(premium.success({ yearly: 65 }))
  expect(screen.getByText(/The price has changed/)).toBeTruthy()
  fireEvent.press(screen.getByText('Pay 65'))
  await happens(premium.failure({ errorCode: null, isUnheard: true }))
  jest.useRealTimers()
  expect(screen.getByText(/couldn’t find out the price/)).toBeTruthy()
  // The page refetches automatically.
  await happens(premium.success({ yearly: 70 }))
  expect(screen.getByText(/The price has changed/)).toBeTruthy()
  expect(pay).not.toHaveBeenCalled()
})

test.each([
  ['is not sent after a system error of the bank', 'TN-5000', 0],
  ['is sent after a refusal', 'P-2', 1],
])('an order without a price in its payload %s', async (_, errorCode, times) => {
  const { happens } = renderScreen(() => <Review chargesCurrentPrice known={{ yearly: 60 }} />)
  await happens(premium.success({ yearly: 60 }))
  fireEvent.press(screen.getByText('Pay 60'))
  await happens(premium.failure({ errorCode }))
  expect(pay).toHaveBeenCalledTimes(times)
})

test('an unconfirmed price is marked on the page and for the receipt, and the page’s form is validated first', async () => {
  const send = jest.fn()
  let isReady = false
  const { happens, sent } = renderScreen(() => {
    const price = usePrice(premium, 'life', ({ yearly }) => yearly)
    const submit = (go: () => unknown) => () => isReady && go()
    return (
      <ReviewPage
        summary={{}}
        price={price}
        unconfirmed="It may differ."
        submit={submit}
        action={{ onPress: () => send(price.latest().isConfirmed) }}
      />
    )
  })
  await happens(premium.success({ yearly: 60 }))
  fireEvent.press(screen.getByText('Confirm'))
  expect(sent.filter(({ type }) => type === premium.request.type)).toHaveLength(1)
  isReady = true
  fireEvent.press(screen.getByText('Confirm'))
  await happens(premium.failure({ errorCode: 'X' }))
  expect(screen.getByText('It may differ.')).toBeTruthy()
  fireEvent.press(screen.getByText('Confirm'))
  await happens(premium.success({ yearly: 60 }))
  expect(screen.queryByText('It may differ.')).toBeNull()
  expect(send.mock.calls).toEqual([[false], [true]])
})
