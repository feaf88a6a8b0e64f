import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../../scripts/jest/renderScreen'
import { setSowDetails } from '../state'
import SourceOfWealthScreen from './SourceOfWealthScreen'

const source = {
  name: 'Source 1',
  description: 'Work',
  sourceOfIncome: '0',
  sourceOfIncomeTitle: 'Employment',
  from: '2010',
  to: '2020',
  comments: '',
  value: 9000,
}

test.each([
  [[], true],
  [[source], false],
])('with %j listed, the customer can say that they own nothing: %s', (netWealthList, isOffered) => {
  renderScreen(SourceOfWealthScreen, { given: [setSowDetails({ netWealthList })] })
  expect(Boolean(screen.queryByText('I own none of this'))).toBe(isOffered)
})
