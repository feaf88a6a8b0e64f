import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import AddBeneficiaryDetailsScreen from './screens/AddBeneficiaryDetailsScreen'

test.each([
  [undefined, 0],
  [['beneficiaryCity'], 1],
])('of a beneficiary in the UAE who lacks %j the city is asked %d times', (lacking, times) => {
  const country = { code: 'AE', name: 'United Arab Emirates' }
  const beneficiary = { id: '7', bankCountryISO: 'AE', bankName: 'Rumool Bank', lacking }
  renderScreen(AddBeneficiaryDetailsScreen, { params: { beneficiary, country } })
  expect(screen.queryAllByLabelText('City')).toHaveLength(times)
})
