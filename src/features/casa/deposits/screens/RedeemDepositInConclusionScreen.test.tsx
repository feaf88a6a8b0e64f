import { fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_CASA_ERROR_SCREEN, ROUTE_CMN_MESSAGE } from '@/core/navigation/routeNames'
import { accLoanDep } from '@/features/products/holdings/state'
import type { AccountsAnswer } from '@/features/products/holdings/types'
import { depositDetails } from '@/features/products/state'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { redeemDeposit } from '../state'
import RedeemDepositInConclusionScreen from './RedeemDepositInConclusionScreen'

test.each([
  ['TD1', ROUTE_CASA_ERROR_SCREEN],
  ['TD2', ROUTE_CMN_MESSAGE],
])('when the deposit TD1 can’t be redeemed and the bank lists %s, the page %s opens', async (listed, page) => {
  const productDetails = { depositAcctNo: '3041', dealReferenceNumber: 'TD1', balance: '5000' }
  const { happens } = renderScreen(RedeemDepositInConclusionScreen, {
    params: { productDetails, redemptionMode: 'FULL', creditAccount: '1041' },
    routes: [ROUTE_CASA_ERROR_SCREEN, ROUTE_CMN_MESSAGE],
  })
  await happens(depositDetails.success(productDetails))
  fireEvent.press(screen.getByText('Redeem deposit'))
  // The balance is checked again.
  await happens(depositDetails.success(productDetails))
  await happens(redeemDeposit.failure({ errorCode: 'X' }))
  await happens(accLoanDep.success({ products: { dep: [{ dealReferenceNumber: listed }] } } as AccountsAnswer))
  expect(screen.getByText(page)).toBeTruthy()
})
