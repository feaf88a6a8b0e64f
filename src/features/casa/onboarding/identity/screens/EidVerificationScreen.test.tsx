import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../../scripts/jest/renderScreen'
import { setCountryOfBirth, setEidDetails } from '../../customerRecord'
import EidVerificationScreen from './EidVerificationScreen'

test('a corrected nationality is also the suggested country of birth', async () => {
  // The suggestion was confirmed before, perhaps on an earlier visit.
  const given = [setEidDetails({ nationality_code: 'IND' }), setCountryOfBirth('IN')]
  const { sent, happens } = renderScreen(EidVerificationScreen, { given })
  await happens(setEidDetails({ nationality_code: 'JOR' }))
  fireEvent.press(screen.getByText('Confirm'))
  expect(sent).toContainEqual(expect.objectContaining({ payload: { countryOfBirth: 'JO' } }))
})
