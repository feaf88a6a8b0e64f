import { fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_KYC_CRS } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { transformData } from '../profile'
import { setActiveProfile } from '../state'
import SowSourceOfWealthScreen from './screens/SowSourceOfWealthScreen'
import { fetchSowDetails, fetchSowThreshold } from './state'

test('a customer who owns nothing declares 0 for each kind, once the last declaration is known', async () => {
  const { store, happens } = renderScreen(SowSourceOfWealthScreen, {
    given: [setActiveProfile(transformData({ id: '1' })[0]!)],
    routes: [ROUTE_KYC_CRS],
  })
  await happens(fetchSowThreshold.success({}))
  expect(screen.queryByText('I own none of this')).toBeNull()
  await happens(fetchSowDetails.success({}))
  fireEvent.press(screen.getByText('I own none of this'))
  const none = { assetValue: 0 }
  expect(store.getState().kyc.activeProfile.activeProfile?.sow).toEqual({
    REAL_ESTATE: none,
    BUSINESS_VALUE: none,
    LIQUID_INVESTMENT: none,
    OTHERS: none,
  })
})
