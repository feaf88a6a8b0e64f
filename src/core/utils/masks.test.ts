import { formatIban, maskMobile, maskNumber } from './masks'

test.each([
  ['4321', '**** 4321'],
  ['4111 1111 1111 4321', '**** 4321'],
  ['**** 4321', '**** 4321'],
  [undefined, ''],
])('the number %s is masked as "%s"', (number, masked) => {
  expect(maskNumber(number)).toBe(masked)
})

test('a mobile number keeps its country code and its end, and one masked by the bank stays unchanged', () => {
  expect(['971501234567', '05XXXXX567'].map((number) => maskMobile(number))).toEqual(['+971 ** *** 4567', '05XXXXX567'])
})

test('an IBAN is shown in groups of four, whatever its format was', () => {
  expect(formatIban('ae07 03312345678901234 56')).toBe('AE07 0331 2345 6789 0123 456')
})
