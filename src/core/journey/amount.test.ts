import { checkInvalidAmount, showAmount, typeAmount } from '@/core/components/forms/amountText'
import { cleanNumber } from '@/core/components/forms/textFormats'
import { amountProblem } from './amountRules'

const change = (text: string, before: string, decimals = 2) => typeAmount(cleanNumber(text), before, decimals).value

test.each([
  ['1.005', 2, '1.00'],
  ['1.005', 3, '1.005'],
  ['1.5', 0, '1.'],
  ['1234567.891', 2, '1234567.89'],
  ['١٢٣٤٫٥', 2, '1234.5'],
  ['1234,5', 2, '1234.5'],
  ['1.2.3', 2, '1.23'],
  ['1.2,3', 2, '1.23'],
  ['.5', 2, '0.5'],
  ['007', 2, '7'],
  ['-1a2', 2, '12'],
  ['1234567890123', 2, '123456789012'],
])('the keys %s with %i decimals make %s', (keys, decimals, amount) => {
  expect([...keys].reduce((value, key) => change(showAmount(value) + key, value, decimals), '')).toBe(amount)
})

test.each([
  ['AED 1,234.50', '1234.50'],
  ['د.إ ١٬٢٣٤٫٥٠', '1234.50'],
  ['250 د.إ', '250'],
  ['1.234,50 €', '1234.50'],
  ['12,5', '12.5'],
  ['1,000', '1000'],
  ['10.129', '10.12'],
  ['-50', ''],
  ['1e5', ''],
  ['5k', ''],
  ['2 of 300', ''],
])('pasting %s gives "%s"', (text, amount) => expect(change(text, '')).toBe(amount))

test.each([
  ['deleting the last digit', '1234', '1,23', '123'],
  ['deleting the first digit', '1000', ',000', '000'],
  ['a digit before the last one', '123', '1293', '1293'],
  ['a digit among full decimals', '1.25', '1.925', '1.25'],
  ['a point that would cut digits off', '1234', '1.,234', '1234'],
])('%s', (_, before, text, amount) => expect(change(text, before)).toBe(amount))

test('an incomplete amount is valid, a lone point and a negative one are not', () => {
  expect(['', '12.', '.', '-1'].map(checkInvalidAmount)).toEqual([false, false, true, true])
})

test.each([
  ['', {}, 'missing'],
  ['0.00', {}, 'missing'],
  ['1.005', {}, 'decimals'],
  ['1.005', { currency: 'KWD' }, undefined],
  ['100.', { min: 100, max: '100', available: 100 }, undefined],
  ['0.01', { available: 0 }, 'available'],
  ['900', { max: 500, available: '1,000.00' }, 'max'],
  ['900', { max: 500, available: 200 }, 'available'],
  ['9.99', { min: 10 }, 'min'],
  ['0.3', { multipleOf: 0.1 }, undefined],
  ['25', { multipleOf: 10 }, 'multipleOf'],
  ['25', { min: null, max: '', multipleOf: 0 }, undefined],
])('%s under %j: %s', (value, rules, problem) => {
  expect(amountProblem(value, { currency: 'AED', ...rules })).toBe(problem)
})
