import { fireEvent, screen } from '@testing-library/react-native'
import { isPageFree } from '@/core/navigation/navigationService'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../../../scripts/jest/renderScreen'
import { PAY_LATER } from '../../../shared/vocabulary'
import { cancelTransactionRequest, siTransactionListRequest } from '../state'
import { CancelDialog } from './dialogs'

test.each([
  ['carried out', cancelTransactionRequest.success({}), 'Transfer cancelled'],
  ['lost', cancelTransactionRequest.failure({ errorCode: '', isLost: true }), 'This may have gone through'],
  ['refused', cancelTransactionRequest.failure({ errorCode: 'TN-1' }), /couldn’t/],
])('nothing covers a cancellation that was %s until the customer has read it', async (_, response, words) => {
  const transaction = { transactionReferenceNo: '1', orderType: 'FT', amount: 5, transactionCurrency: 'AED' }
  const Dialog = () => <CancelDialog transaction={transaction} type={PAY_LATER} onDismiss={jest.fn()} />
  const { happens } = renderScreen(Dialog, { routes: [ROUTE_DASHBOARD] })
  fireEvent.press(screen.getByText('Yes, cancel it'))
  await happens(response)
  await happens(siTransactionListRequest.success([]))
  expect(screen.getByText(words)).toBeTruthy()
  expect(isPageFree()).toBe(false)
})
