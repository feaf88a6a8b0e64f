import { screen } from '@testing-library/react-native'
import { selectTheme } from '@/core/state/appActions'
import { THEMES } from '@/themes/segments'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import SecureLoanConfirmationScreen from './SecureLoanConfirmationScreen'

test.each([
  [THEMES.CONVENTIONALPRIVATE, 'USD 1,000,000'],
  [THEMES.ISLAMICPRIVATE, 'USD 500,000'],
  [THEMES.CONVENTIONALGOLD, 'USD 500,000'],
])('the facility of the segment %s is %s', (userSegments, limit) => {
  renderScreen(SecureLoanConfirmationScreen as never, {
    params: { facility: {} },
    given: [selectTheme({ userSegments, userType: 'RETAIL', countryCode: 'AE' })],
  })
  expect(screen.getByText(limit)).toBeTruthy()
})
