import { fireEvent, screen } from '@testing-library/react-native'
import {
  ROUTE_LOANS_CONFIRMATION,
  ROUTE_LOANS_GENERIC_LANDING,
  ROUTE_LOANS_GENERIC_SUCCESS,
  type ROUTE_LOANS_LOAN_DETAIL,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import LoanConfirmation from '../../results/screens/LoanConfirmation'
import { clearPersonalLoanJourney, setCustomerType } from '../../shared/state'
import { applyForLoan, issueLoan } from '../state'
import type { Offer } from '../types'
import LoanDetailView from './LoanDetailView'

const offer: Offer = {
  interestRate: 7.99,
  salary: 20_000,
  customerAge: 40,
  maxTenor: 48,
  productCap: 500_000,
  productCapMul: 20,
  regulatoryCapMul: 20,
  mueMaxMul: 20,
  emiAvailable: 10_000,
  segment: 'EXPAT',
}
const endings = [ROUTE_LOANS_CONFIRMATION, ROUTE_LOANS_GENERIC_LANDING, ROUTE_LOANS_GENERIC_SUCCESS]

test.each([
  ['a customer', {}, 'ETB', ROUTE_LOANS_CONFIRMATION],
  ['a customer who is paid at another bank', { uaeftsFlag: true }, 'ETB', ROUTE_LOANS_GENERIC_SUCCESS],
  ['a new applicant', {}, 'NTB', ROUTE_LOANS_GENERIC_LANDING],
])('after an issuance without details, %s sees a result', async (_, more, customerType, ending) => {
  const Tested = (props: ScreenProps<typeof ROUTE_LOANS_LOAN_DETAIL>) => (
    <LoanDetailView {...props} offer={{ ...offer, ...more }} />
  )
  const { happens } = renderScreen(Tested, {
    params: { choice: { amount: 100_000, tenor: 48 } },
    given: [setCustomerType(customerType)],
    routes: endings,
  })
  fireEvent.press(screen.getByRole('checkbox'))
  fireEvent.press(screen.getByText('Take this loan'))
  await happens(applyForLoan.success({}))
  await happens(issueLoan.success({}))
  expect(await screen.findByText(ending)).toBeTruthy()
})

test('the receipt of a loan stays as it is when another application begins', async () => {
  const Tested = (props: ScreenProps<typeof ROUTE_LOANS_LOAN_DETAIL>) => <LoanDetailView {...props} offer={offer} />
  const { happens } = renderScreen(Tested, {
    params: { choice: { amount: 100_000, tenor: 48 } },
    screens: { [ROUTE_LOANS_CONFIRMATION]: LoanConfirmation },
  })
  fireEvent.press(screen.getByRole('checkbox'))
  fireEvent.press(screen.getByText('Take this loan'))
  await happens(applyForLoan.success({}))
  await happens(issueLoan.success({ loanNumber: 'PL-7' }))
  await screen.findByText('PL-7')
  await happens(clearPersonalLoanJourney())
  expect(screen.getByText('PL-7')).toBeTruthy()
  expect(screen.getByText('AED 98,950.00')).toBeTruthy()
})
