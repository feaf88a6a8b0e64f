import { calculateEPPAmount } from './calculateEPPAmount'
import {
  getNearestPercentByValue,
  getPercentByPositionX,
  getStepPercent,
  getStepValueByPercent,
  roundNearest,
} from './sliderSteps'

const plan = { maxInstallmentsNumber: 12, interestRate: 1, feeFlatAmount: '0', feeRate: '2' }

test('a month’s interest applies to the whole purchase every month, and the fee to the whole sum', () => {
  const costs = calculateEPPAmount('1000', plan)
  expect(costs).toMatchObject({ tenure: 12, totalInterest: 120, totalDealAmount: 1120 })
  expect(costs.EMI).toBeCloseTo(93.333, 3)
  expect(costs.finalProccessingFee).toBeCloseTo(22.4)
  expect(costs.VAT).toBeCloseTo(1.12)
})

test.each([
  ['25', '0', 280],
  ['25', '0.5', 5.6],
  ['0', '0', 0],
])('with a flat fee of %s and a rate of %s, the rate takes precedence', (feeFlatAmount, feeRate, fee) =>
  expect(calculateEPPAmount(1000, { ...plan, feeFlatAmount, feeRate }).finalProccessingFee).toBeCloseTo(fee),
)

test('half a step is rounded up', () => expect([roundNearest(12.5, 5), roundNearest(12.4, 5)]).toEqual([15, 10]))

test.each([
  [-10, 0, 0],
  [20, 0, 0],
  [30, 50, 1],
  [80, 100, 2],
  [140, 100, 2],
])('a finger at %i of 100 on a slider with three steps lands on %i per cent, step %i', (positionX, percent, value) => {
  const range = { minValue: 0, maxValue: 2, step: 1 }
  const stepPercent = getStepPercent(range)
  expect(getPercentByPositionX({ positionX, sliderWidth: 100, stepPercent })).toBe(percent)
  expect(getStepValueByPercent({ percent, stepPercent, step: 1, minValue: 0 })).toBe(value)
  expect(getNearestPercentByValue({ ...range, value })).toBe(percent)
})
