import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import M2MAmountScreen from './M2MAmountScreen'

test.each([
  [{}, 0],
  [{ isRegistered: false }, 1],
])('for a number with %j, the notice that the money is held is shown %d times', (details, times) => {
  renderScreen(M2MAmountScreen, { params: { benMobileNo: '+971501234567', benName: '', details } })
  expect(screen.getAllByText('+971 50 123 4567')).toBeTruthy()
  expect(screen.queryAllByText(/We hold the money until it is/)).toHaveLength(times)
})
