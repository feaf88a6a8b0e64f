import { splitAmount } from './splitAmount'

test.each([
  ['1234567.891', '1,234,567', '89'],
  ['1,234.5', '1,234', '50'],
  ['-1234.5', '-1,234', '50'],
  ['7', '7', '00'],
  ['0', '0', '00'],
  ['AED 1,250.75', '1,250', '75'],
])('%s is split into %s and .%s', (text, whole, decimals) => {
  expect(splitAmount(text)).toEqual({ whole, decimals })
})

test.each(['3 of 5', 'none', '', '1.2.2024'])('"%s" is no amount', (text) => {
  expect(splitAmount(text)).toBeUndefined()
})
