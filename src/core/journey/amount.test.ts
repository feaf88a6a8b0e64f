import { checkInvalidAmount } from '@/core/components/forms/amountText'
import { amountProblem } from './amountRules'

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
