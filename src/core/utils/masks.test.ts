import { formatIban, maskMobile, maskNumber } from './masks'

test.each([
  ['4321', '**** 4321'],
  ['4111 1111 1111 4321', '**** 4321'],
  ['**** 4321', '**** 4321'],
  [undefined, ''],
])('the number %s is masked as "%s"', (number, masked) => {
  expect(maskNumber(number)).toBe(masked)
})

test.each([
  ['971501234567', '+971 ** *** 4567'],
  ['+971 50 123 4567', '+971 ** *** 4567'],
  ['050-123-4567', '+971 ** *** 4567'],
  ['00971501234567', '+971 ** *** 4567'],
  ['501234567', '+971 ** *** 4567'],
  ['+44 (7911) 123456', '+447 ** *** 3456'],
  ['+971 ** *** 4567', '+971 ** *** 4567'],
  ['05XXXXX567', '05XXXXX567'],
])('the mobile number %s is shown as %s', (number, shown) => {
  expect(maskMobile(number)).toBe(shown)
})

test('an IBAN is shown in groups of four, whatever its format was', () => {
  expect(formatIban('ae07 03312345678901234 56')).toBe('AE07 0331 2345 6789 0123 456')
})
