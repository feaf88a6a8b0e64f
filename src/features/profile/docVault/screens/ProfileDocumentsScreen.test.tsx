import { screen } from '@testing-library/react-native'
import { selectSession } from '@/core/session/sessionActions'
import { kycExpiry } from '@/features/customerStatus/state'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { documents } from '../state'
import ProfileDocumentsScreen from './ProfileDocumentsScreen'

test('if the home couldn’t tell whether a face check is due, the documents wait for the answer', async () => {
  const { happens } = renderScreen(ProfileDocumentsScreen, {
    given: [selectSession({ restrictedActions: [] }), kycExpiry.failure({ errorCode: 'X' })],
  })
  await happens(documents.success({ latest: [{ docType: 'EIDA' }] }))
  expect(screen.queryByText('Emirates ID')).toBeNull()
  await happens(kycExpiry.success({ enableLiveness: true }))
  expect(screen.getByText('Emirates ID')).toBeTruthy()
  expect(screen.getByText(/again once you have confirmed your identity/)).toBeTruthy()
})
