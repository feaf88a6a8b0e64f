import { withTexts } from './withTexts'

test('numbers and codes are texts, amounts and counts stay numbers', () => {
  const answer = {
    accounts: [{ accountNo: 1001, currency: 784, balance: 5, pageNumber: 1, count: 2 }],
    errorCode: 4001,
  }
  expect(withTexts(answer)).toEqual({
    accounts: [{ accountNo: '1001', currency: '784', balance: 5, pageNumber: 1, count: 2 }],
    errorCode: '4001',
  })
  const file = new ArrayBuffer(1)
  expect(withTexts(file)).toBe(file)
})
