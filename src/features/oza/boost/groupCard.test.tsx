import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { GroupCard } from './components/GroupCard'

test.each([
  [0, false, 'AED 5,000.00 more to reach 2.00%'],
  [5000, true, 'AED 5,000.00 more to reach 2.25%'],
])('a group with AED %s shows that it earns 2%: %s', (totalAmount, earns, next) => {
  renderScreen(() => <GroupCard group={{ groupCode: 'A', groupName: 'Trip', totalAmount, interestRate: 2 }} />)
  expect(screen.getByText(next)).toBeTruthy()
  expect(screen.queryAllByText('2.00% a year')).toHaveLength(Number(earns))
})
