import {
  customToFixed,
  formatCurrency,
  formatNumber,
  formattedNumber,
  getCurrencyFormattedString,
  intToString,
  rateText,
  sumAmounts,
} from './amounts'

test.each([
  [1234.5, '', '1,234.50'],
  ['1000000', '', '1,000,000.00'],
  [0, '', '0.00'],
  [-0.004, 'AED', '0.00'],
  [-1234.567, 'AED', '-1,234.57'],
  [1.005, 'AED', '1.01'],
  [999.995, 'AED', '1,000.00'],
  [0.1 + 0.2, 'AED', '0.30'],
  ['12.345', 'KWD', '12.345'],
  [12.345, '', '12.345'],
  [1000 / 3, '', '333.33'],
  [1234.5, 'JPY', '1,235'],
  [4, 'XAU', '4.00'],
  [1.2554, 'XAU', '1.255'],
  ['9007199254740993.10', 'AED', '9,007,199,254,740,993.10'],
  [1e-7, 'AED', '0.00'],
  ['1,234.5', 'AED', '1,234.50'],
  ['', 'AED', ''],
  [null, 'AED', ''],
  ['N/A', 'AED', 'N/A'],
])('the amount %s in %s is formatted as %s', (amount, currency, text) => {
  expect(formatCurrency(amount, currency)).toBe(text)
})

test('other ways to write a number', () => {
  expect(getCurrencyFormattedString(1500, 'AED')).toBe('AED\u00a01,500.00')
  expect(getCurrencyFormattedString(-45, 'AED')).toBe('-AED\u00a045.00')
  expect(getCurrencyFormattedString('', 'AED')).toBe('')
  expect(formatNumber('12345.5')).toBe('12,345.5')
  expect([2500, 2500.5, '2500.00'].map(formattedNumber)).toEqual(['2,500', '2,500.50', '2,500'])
  expect(customToFixed(1234.567)).toBe('1234.57')
  expect([9698.2, 0.27229].map((rate) => rateText('XAU', rate, 'AED').split('AED\u00a0')[1])).toEqual([
    '9,698.20',
    '0.27229',
  ])
})

test('sums are exact', () => {
  expect(sumAmounts([0.1, 0.2])).toBe(0.3)
  expect(sumAmounts([1.1, '2.2', '-3,000.3', null, undefined, ''])).toBe(-2997)
  expect(sumAmounts(Array(1000).fill(0.07))).toBe(70)
  expect(sumAmounts([])).toBe(0)
})

test.each([
  [null, 0, null],
  [0, 0, '0'],
  [50, 0, '50'],
  [0.00000012, 0, '0'],
  [950, 0, '950'],
  [999, 0, '1K'],
  [1234, 0, '1.2K'],
  [1234, 1, '1.23K'],
  [1234, -3, '1.2K'],
  [5000, 0, '5K'],
  [-5000, 0, '-5.0K'],
  [1500000, 0, '1.5M'],
  [2.5e15, 0, '2500T'],
])('%s with precision %s is shortened to %s', (value, precision, text) => {
  expect(intToString(value, precision)).toBe(text)
})
