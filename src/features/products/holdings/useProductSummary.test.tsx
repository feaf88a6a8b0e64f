import { act, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { accLoanDep, prefetched, investment, requestVMClear, vm } from './state'
import type { AccountProduct, CardProduct } from './types'
import { pendingActivationCardsOf, useAccLoanDep, useInvestment, useVelmoraTavrinor } from './useProductSummary'

const account = { accountNo: '1' } as AccountProduct

test('accounts are fetched when a screen opens, and the last ones stay visible until the response', () => {
  let fetch = () => {}
  const Accounts = () => {
    const { accountProducts, loading, fetchProductInfo } = useAccLoanDep(true)
    fetch = fetchProductInfo
    return <Text>{`${accountProducts.length} ${loading}`}</Text>
  }
  const { store, sent } = renderScreen(Accounts)
  expect(sent).toEqual([accLoanDep.clear(), accLoanDep.request()])
  screen.getByText('0 true')
  act(() => {
    store.dispatch(accLoanDep.success({ products: { acc: [account] } }))
  })
  screen.getByText('1 false')
  act(() => fetch())
  screen.getByText('1 true')
})

test('a read sent at sign-in is not repeated before the next visit, not even if it has failed', () => {
  const Accounts = () => {
    useAccLoanDep(true)
    return null
  }
  prefetched.add(accLoanDep.request.type)
  const given = [accLoanDep.failure({ errorCode: 'X' })]
  expect(renderScreen(Accounts, { given }).sent).toEqual([])
  expect(renderScreen(Accounts, { given }).sent).toContainEqual(accLoanDep.request())
})

test.each([
  ['has failed', accLoanDep.failure({ errorCode: 'X' }), [accLoanDep.clear(), accLoanDep.request()]],
  ['is still pending', accLoanDep.request(), []],
])('a page that needs the accounts is loading if the home’s request %s', (_, given, expected) => {
  const Accounts = () => {
    const { loading, error } = useAccLoanDep('ifMissing')
    shown.push(`${loading} ${Boolean(error)}`)
    return null
  }
  const shown: string[] = []
  expect(renderScreen(Accounts, { given: [given] }).sent).toEqual(expected)
  expect(new Set(shown)).toEqual(new Set(['true false']))
})

test('a brokerage account that its own response lacks comes from the summary, and is refetched', () => {
  let fetch = () => {}
  const Stocks = () => {
    const { investmentProducts, fetchGlobalStockInvestments } = useInvestment()
    fetch = fetchGlobalStockInvestments
    return <Text>{investmentProducts.map(({ accountNumber }) => accountNumber).join()}</Text>
  }
  const inv = [{ accountNumber: '40', currency: 'USD' }]
  const given = [accLoanDep.success({ products: { inv } }), investment.success({})]
  const { sent } = renderScreen(Stocks, { given })
  screen.getByText('40')
  act(() => fetch())
  expect(sent).toContainEqual(accLoanDep.request())
})

test('certificates are fetched only if none are stored', () => {
  let fetch = () => {}
  const Certificates = () => {
    fetch = useVelmoraTavrinor(true).fetchProductInfo
    return null
  }
  const { sent } = renderScreen(Certificates, { given: [vm.success({})] })
  expect(sent).toEqual([])
  act(() => fetch())
  expect(sent).toEqual([requestVMClear(), vm.request()])
})

test('new cards are pending activation; those that already work in a phone, once they have been delivered', () => {
  const card = (cardNo: string, cardStatus: string, cardDeliveryStatus?: string) =>
    ({ cardNo, cardStatus, cardDeliveryStatus }) as CardProduct
  const waiting = pendingActivationCardsOf({
    crd: [card('1', 'PENDING_ACTIVATION', 'N'), card('2', 'ACTIVE', 'Y')],
    debitCard: [
      card('3', 'DIGITALLY_ACTIVE', 'Yes'),
      card('4', 'DIGITALLY_ACTIVE', 'N'),
      card('5', 'DIGITALLY_ACTIVE'),
    ],
    disAllowedCard: [card('6', 'PENDING_ACTIVATION')],
  })
  expect(waiting.map(({ cardNo }) => cardNo)).toEqual(['6', '3', '1'])
})
