import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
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
