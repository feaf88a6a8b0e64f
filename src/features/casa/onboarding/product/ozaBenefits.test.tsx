import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { OzaProductBenefits } from './screens/CasaEarlyBirdCashbackScreen'

test.each([
  ['ozaSmart', 'Early-bird cashback', 'Savings goals that fill by themselves'],
  ['ozaSalaried', 'Cashback when your salary is paid in', 'Quick transfers to family abroad'],
] as const)('%s names its benefits', (product, first, last) => {
  renderScreen(() => <OzaProductBenefits product={product} />)
  expect([screen.queryByText(first), screen.queryByText(last)]).not.toContain(null)
})
