import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../../scripts/jest/renderScreen'
import { setEidDetails } from '../../customerRecord'
import EidVerificationScreen from './EidVerificationScreen'

test('a corrected nationality is also the suggested country of birth', async () => {
  const { sent, happens } = renderScreen(EidVerificationScreen, { given: [setEidDetails({ nationality_code: 'IND' })] })
  await happens(setEidDetails({ nationality_code: 'JOR' }))
  fireEvent.press(screen.getByText('Confirm'))
  expect(sent).toContainEqual(expect.objectContaining({ payload: { countryOfBirth: 'JO' } }))
})
