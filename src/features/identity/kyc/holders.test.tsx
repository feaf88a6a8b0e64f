import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { efrCheckConfirmIdentity } from '../efrCheck/state'
import { transformData } from './profile'
import KycProfile from './screens/KycProfile'
import { kycProfile } from './state'

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString()

test.each([
  ['is due', inHours(-24), 'An update is overdue'],
  ['has nothing to do either', inHours(24 * 365), 'Being reviewed'],
])('beside an update that is being reviewed, a joint holder who %s', async (_, kycNextReviewDate, heading) => {
  const { happens } = renderScreen(KycProfile)
  const jointProfiles = [{ id: '2', name: 'Omar', kycNextReviewDate }]
  await happens(
    kycProfile.success(transformData({ id: '1', name: 'Sara', statusTracker: 'IN_PROGRESS', jointProfiles })),
  )
  expect(screen.getByRole('heading', { name: heading })).toBeTruthy()
})

test('a passed face check counts for the customer at once, and not for a joint holder', async () => {
  const { happens } = renderScreen(KycProfile, { given: [efrCheckConfirmIdentity.success({})] })
  const due = { efrStatus: 'PENDING', kycNextReviewDate: inHours(24) }
  const jointProfiles = [{ ...due, id: '2', name: 'Omar' }]
  await happens(kycProfile.success(transformData({ ...due, id: '1', name: 'Sara', jointProfiles })))
  expect(screen.getByText('Identity confirmed')).toBeTruthy()
  fireEvent.press(screen.getByText('Omar'))
  expect(screen.queryByText('Identity confirmed')).toBeNull()
  expect(screen.getByText('Face check')).toBeTruthy()
  // The bank has rejected the check.
  await happens(kycProfile.success(transformData({ ...due, efrStatus: 'HARD STOP', id: '1', name: 'Sara' })))
  expect(screen.queryByText('Identity confirmed')).toBeNull()
})
