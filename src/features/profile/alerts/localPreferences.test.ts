import { getDataToBeUpdated, isLimitInputEnabled, isThresholdMissing, isValueNotUpdated } from './localPreferences'

const credit = { groupId: 'CREDITTXN_SMS', channel: 'SMS', enabled: false, id: 7 }
const debit = { groupId: 'DEBITTXN_SMS', channel: 'SMS', enabled: true }
const salary = { groupId: 'SALCREDITTXN_SMS', channel: 'SMS', enabled: true }
const fetched = { preferences: [credit, salary], creditThreshold: 500, debitThreshold: 50.5 }

test('only changed switches are sent, whole, with both thresholds as whole numbers', () => {
  const edits = { switches: { CREDITTXN_SMS: true, SALCREDITTXN_SMS: true }, creditThreshold: '250' }
  expect(getDataToBeUpdated(fetched, edits)).toEqual({
    creditThreshold: 250,
    debitThreshold: 50,
    preferences: [{ ...credit, enabled: true }],
  })
  expect(isValueNotUpdated(fetched, edits)).toBe(false)
})

test('neither a change that was undone nor an emptied threshold that no alert uses counts as a change', () => {
  expect(isValueNotUpdated(fetched, { switches: { CREDITTXN_SMS: false }, creditThreshold: '500' })).toBe(true)
  expect(isValueNotUpdated(fetched, { switches: {}, creditThreshold: '' })).toBe(true)
})

test('the salary alert has no threshold', () => {
  expect(isLimitInputEnabled([credit, salary], 'creditThreshold')).toBe(false)
  expect(isLimitInputEnabled([{ ...credit, enabled: true }], 'creditThreshold')).toBe(true)
})

test.each([
  ['emptied while it applies', [debit], { debitThreshold: 50 }, '', true, 50],
  ['emptied while no alert uses it', [salary], { debitThreshold: 50 }, '', false, 50],
  ['0', [debit], { debitThreshold: 50 }, '0', false, 0],
  ['not returned by the bank', [debit], {}, undefined, false, undefined],
])('a threshold that is %s is never changed to 0', (_case, preferences, bank, debitThreshold, isMissing, sent) => {
  const [fetched, edits] = [
    { preferences, ...bank },
    { switches: {}, debitThreshold },
  ]
  expect(isThresholdMissing(fetched, edits, 'debitThreshold')).toBe(isMissing)
  expect(getDataToBeUpdated(fetched, edits).debitThreshold).toBe(sent)
})
