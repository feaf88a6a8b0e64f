import { fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import AddBeneficiaryDetailsScreen from './screens/AddBeneficiaryDetailsScreen'

test.each([
  [undefined, 0],
  [['beneficiaryCity'], 1],
])('for a beneficiary in the UAE that lacks %j, the form has %d city fields', (lacking, times) => {
  const country = { code: 'AE', name: 'United Arab Emirates' }
  const beneficiary = { id: '7', bankCountryISO: 'AE', bankName: 'Rumool Bank', lacking }
  renderScreen(AddBeneficiaryDetailsScreen, { params: { beneficiary, country } })
  expect(screen.queryAllByLabelText('City')).toHaveLength(times)
})

test('an account at this bank has its holder’s name and kind too', () => {
  const country = { code: 'AE', name: 'United Arab Emirates' }
  const beneficiary = { bankCountryISO: 'AE', bankName: 'Velmora', accountNumber: '1' }
  renderScreen(AddBeneficiaryDetailsScreen, {
    params: { beneficiary, country },
    routes: [ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN],
  })
  fireEvent.press(screen.getByText('Continue'))
  expect(screen.getAllByText('This is required')).toHaveLength(2)
})
