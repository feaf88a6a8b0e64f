import { fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_CMN_MESSAGE, ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { skywardsReads } from '../state'
import SkywardsGiftReciever from './screens/SkywardsGiftReciever'

const REFUSED = 'No member has this name and number.'
const { recent, validateReceiver } = skywardsReads

async function checkMember(skywardsNumber: string) {
  const { happens, sent } = renderScreen(SkywardsGiftReciever, {
    routes: [ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL, ROUTE_CMN_MESSAGE],
  })
  await happens(recent.success([{ firstName: 'Huda', lastName: 'Saleh', skywardsNumber }]))
  fireEvent.press(screen.getByText('Huda Saleh'))
  fireEvent.press(screen.getByText('Continue'))
  const request = sent.find(({ type }) => type === validateReceiver.request.type)
  return { happens, number: (request?.payload as { membershipNumber?: string } | undefined)?.membershipNumber }
}

test('a number in groups is sent without blanks', async () =>
  expect((await checkMember('318 842 905')).number).toBe('318842905'))

test.each([
  [validateReceiver.success({}), ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL],
  [validateReceiver.success({ valid: false }), REFUSED],
  [validateReceiver.success({ errorCode: 'SKW-12' }), REFUSED],
  [validateReceiver.failure({ errorCode: 'SKW-12', reportedType: 'API_ERROR' }), REFUSED],
  [validateReceiver.failure({ errorCode: 'CL-1003', reportedType: 'API_ERROR' }), ROUTE_CMN_MESSAGE],
  // An unreadable response.
  [validateReceiver.failure({ errorCode: 'Invalid data' }), ROUTE_CMN_MESSAGE],
])('a member check answered with %j', async (answer, shown) => {
  const { happens } = await checkMember('318842905')
  await happens(answer)
  expect(await screen.findByText(shown)).toBeTruthy()
})
