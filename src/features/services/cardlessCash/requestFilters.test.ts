import { getFilterEmptyMessage } from './requestFilters'

test('the notice names the kind of request', () => {
  const t = () => 'You have no -filter- requests'
  expect(getFilterEmptyMessage(t, { text: 'Expired' })).toBe('You have no expired requests')
  expect(getFilterEmptyMessage(t)).toBe('You have no  requests')
})
