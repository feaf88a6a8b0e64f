import { withFieldTypes } from './withFieldTypes'

test.each([
  ['accountNo', 1001, '1001'],
  ['currency', 784, '784'],
  ['errorCode', 4001, '4001'],
  ['pageNumber', 1, 1],
  ['balance', 5, 5],
  ['applicationFees', '1040.00', 1040],
  ['dailyUsedCount', '0', 0],
  ['questionId', '12', 12],
  ['creditAccount', '10410000001', '10410000001'],
  ['sourceOfIncome', '1', '1'],
  ['emirate', '2', '2'],
  ['orderId', '12', '12'],
  ['expiryDate', '0629', '0629'],
  ['limit', '0012', '0012'],
  ['fee', '', ''],
])('%s: %p is read as %p', (name, sent, read) => {
  expect(withFieldTypes({ data: [{ [name]: sent }] })).toEqual({ data: [{ [name]: read }] })
})

test('a file is left alone', () => {
  const file = new ArrayBuffer(1)
  expect(withFieldTypes(file)).toBe(file)
})
