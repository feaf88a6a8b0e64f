import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import NewSalaryDetails from './NewSalaryDetails'

test('an account number is not marked as wrong before its first validation', () => {
  renderScreen(NewSalaryDetails, { params: { cardData: {}, numberOfSteps: 3 } })
  fireEvent.press(screen.getByText('IBAN'))
  fireEvent.press(screen.getByText('Continue'))
  expect(screen.getByText('This is required')).toBeTruthy()
  fireEvent.press(screen.getByText('Bank and account number'))
  expect(screen.queryByText('Please check the account number.')).toBeNull()
  fireEvent.press(screen.getByText('Continue'))
  expect(screen.getByText('Please check the account number.')).toBeTruthy()
})
