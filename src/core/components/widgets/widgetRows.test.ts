import { consolidate, listAfterDrop, listAfterPress } from './widgetRows'

const rows = consolidate({ fixed: ['accounts'], available: ['loans', 'cards', 'offers'] }, ['cards', 'points', 'cards'])

test('lists the customer’s own widgets only once, including those that are no longer available', () => {
  expect(rows.map(({ label, type }) => `${type} ${label}`)).toEqual([
    'FIXED accounts',
    'PERSONALIZED cards',
    'PERSONALIZED points',
    'PERSONALIZED cards',
    'AVAILABLE loans',
    'AVAILABLE offers',
  ])
})

test('a press adds a widget at the end, removes one anywhere, and ignores the fixed ones', () => {
  const own = ['cards', 'points', 'cards']
  expect(listAfterPress(rows[4]!, own)).toEqual([...own, 'loans'])
  expect(listAfterPress(rows[1]!, own)).toEqual(['points'])
  expect(listAfterPress(rows[0]!, own)).toBeUndefined()
})

test.each([
  ['back to where it was', [0, 1, 2, 3, 4, 5], undefined],
  ['among the own widgets', [0, 2, 1, 3, 4, 5], ['points', 'cards', 'cards']],
  ['among the available ones', [0, 1, 3, 4, 2, 5], undefined],
  ['before the fixed ones', [1, 0, 2, 3, 4, 5], undefined],
])('a widget dropped %s', (_, order, list) => expect(listAfterDrop(rows, order)).toEqual(list))
