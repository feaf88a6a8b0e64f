import { getFilterEmptyMessage, getRequestsFilteredByDate } from './requestFilters'

const entries = ['2026-03-01', '2026-03-31', '2026-04-01', '', 'soon'].map((transactionDate) => ({ transactionDate }))

test('a range starts at the beginning of its first day and ends at its last moment', () => {
  const shown = getRequestsFilteredByDate(entries, new Date(2026, 2, 1, 18), new Date(2026, 2, 31, 12))
  expect(shown.map(({ transactionDate }) => transactionDate)).toEqual(['2026-03-01', '2026-03-31'])
  expect(getRequestsFilteredByDate(entries, 'never', new Date())).toEqual([])
})

test('the notice contains the kind of request', () => {
  const t = () => 'You have no -filter- requests'
  expect(getFilterEmptyMessage(t, { text: 'Expired' })).toBe('You have no expired requests')
  expect(getFilterEmptyMessage(t)).toBe('You have no  requests')
})
