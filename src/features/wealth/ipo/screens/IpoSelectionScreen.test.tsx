import { screen } from '@testing-library/react-native'
import { inDays } from '@/core/utils/dates'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { ENTRY_POINTS } from '../ipoConstants'
import { entryFromSelector, ipoDetailsContent, ipoJourneyDetails, ipoProspectus, setEntryPointData } from '../state'
import IpoSelectionScreen from './IpoSelectionScreen'

test.each([
  ['on its last day', 0, 1],
  ['after it', -1, 0],
])('an offer of shares takes subscriptions: %s', async (_, days, times) => {
  const { happens } = renderScreen(IpoSelectionScreen)
  await happens(ipoDetailsContent.success({}))
  await happens(ipoJourneyDetails.success({ tranches: [{ category: 1, minAmount: 5000, multiple: 1000 }] }))
  await happens(ipoProspectus.success({ minPrice: 1, maxPrice: 2, closingDate: inDays(days) }))
  expect(screen.queryAllByText('Subscribe now')).toHaveLength(times)
  expect(screen.queryAllByText(/^This offer closed on/)).toHaveLength(1 - times)
})

test('a later visit to local trading doesn’t lead back to an offer that the customer has left', async () => {
  const { happens, store } = renderScreen(IpoSelectionScreen)
  await happens(setEntryPointData({ entryFrom: ENTRY_POINTS.IPO }))
  expect(entryFromSelector(store.getState())).toBe(ENTRY_POINTS.IPO)
  screen.unmount()
  expect(entryFromSelector(store.getState())).toBeUndefined()
})
