import { searchArray, transformList } from './locationUtils'
import { type LocationRecord, splitLocations } from './state'

const item = (id: string, type: string, latitude?: string, logitude?: string): LocationRecord<string> => ({
  id,
  title: { value: id },
  type: { value: type },
  ...(latitude !== undefined && { latitude: { value: latitude } }),
  ...(logitude !== undefined && { logitude: { value: logitude } }),
})

const { ATMs, branches } = splitLocations([
  item('Unplaced', 'ATM', '', '55'),
  item('Far', 'ATM', '26', '55'),
  item('Mall (level 2)', 'ATM', '25.027', '55'),
  item('Half placed', 'ATM', '25'),
  item('Kiosk', 'atm', '25', '55'),
  item('Head office', 'Branch', '25', '55'),
])
const ids = (places: LocationRecord[]) => places.map(({ id }) => id)

test('the nearest come first, and those without a position last and without a distance', () => {
  expect(transformList(ATMs, { latitude: 25, longitude: 55 }).map(({ id, distance }) => [id, distance])).toEqual([
    ['Mall (level 2)', '3.0'],
    ['Far', '111.2'],
    ['Unplaced', undefined],
    ['Half placed', undefined],
  ])
  expect(ids(branches)).toEqual(['Head office'])
})

test.each([
  ['(LEVEL', ['Mall (level 2)']],
  ['.*', []],
  ['  ', ids(ATMs)],
])('the search takes "%s" as plain text', (typed, found) => expect(ids(searchArray(ATMs, typed))).toEqual(found))
