import { ActionKeys } from './actionKeys'
import { filterAllowed, filterPermissions, isRestricted } from './entitlements'
import {
  getMaintenanceReducer,
  maintenanceCheckFailed,
  maintenanceCheckResponse,
  requestMaintenanceCheck,
} from './maintenance'
import { sessionInfoOf } from './useSession'

const { CARDS_VIEW, LOANS_VIEW } = ActionKeys

test.each([
  [[CARDS_VIEW], [LOANS_VIEW], false],
  [[CARDS_VIEW, LOANS_VIEW], [LOANS_VIEW], true],
  [[CARDS_VIEW], ['CARDS_VIEW'], true],
  [[], [LOANS_VIEW], false],
  [undefined, [], true],
  [[CARDS_VIEW], undefined, true],
])('the keys %j under the restrictions %j: withheld %s', (keys, restricted, withheld) => {
  expect(isRestricted(keys, restricted)).toBe(withheld)
})

test('lists omit items that are withheld or not allowed', () => {
  const cards = { id: 1, restrictKeys: [CARDS_VIEW] }
  const free = { id: 2 }
  expect(filterPermissions([CARDS_VIEW], [cards, free])).toEqual([free])
  expect(filterPermissions()).toEqual([])
  const single = { isAllowedKey: 'CARD_CONTROL' }
  const many = { isAllowedKey: ['SMILES', 'CARD_CONTROL'] }
  expect(
    filterAllowed([null, single, many, { isAllowedKey: [] }, { isAllowedKey: ['SMILES'] }], ['CARD_CONTROL']),
  ).toEqual([single, many])
  expect(filterAllowed([free], [])).toEqual([free])
})

test('only the known fields of a sign-in response are stored', () => {
  const response = { fullName: 'Sara', countryCode: null, accessToken: 'secret', password: 'secret' }
  expect(sessionInfoOf(response as never)).toEqual({ fullName: 'Sara', countryCode: null })
})

test('a refetch keeps the last maintenance status', () => {
  const warning = { severity: 'WARNING', message: 'Back at noon' }
  const reducer = getMaintenanceReducer()
  const known = reducer(undefined, maintenanceCheckResponse(warning))
  expect(reducer(known, requestMaintenanceCheck())).toMatchObject({ loading: true, data: warning })
  expect(reducer(known, maintenanceCheckFailed({}))).toEqual({
    loading: false,
    data: warning,
    error: {},
  })
})
