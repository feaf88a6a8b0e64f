import { buildConfig } from '@/core/config/buildConfig'
import { getActualAdjustEvent } from './attribution'
import { accountOpenedEvents, isCustomerFromSubContinent } from './onboardingEvents'

const opening = {
  flag: false,
  productCode: 'CURNEW',
  designation: 'BLUE',
  monthlySalary: '9999',
  countryOfBirth: 'AE',
  nationality: 'ARE',
}

test.each([
  ['a usual opening', {}, 'ZACOPEN ZACOPENXRO ZACOPENSMART ZACOPENNSC ZACOPENXROBL'],
  [
    'a high salary',
    { monthlySalary: '10000', flag: true },
    'ZACOPEN ZACOPNXRO ZACOPENSMART ZACOPEN10K ZACOPNXRO10K ZACOPENNSC ZACOPNXROBL',
  ],
  [
    'a salary with a comma, which ends the number',
    { monthlySalary: '15,000' },
    'ZACOPEN ZACOPENXRO ZACOPENSMART ZACOPENNSC ZACOPENXROBL',
  ],
  [
    'somebody born in India',
    { countryOfBirth: 'IN', monthlySalary: '', designation: '' },
    'ZACOPEN ZACOPENXRO ZACOPENSMART ZACOPENXROUNCAT',
  ],
])('%s reports its events in order', (_case, change, expected) => {
  expect(accountOpenedEvents({ ...opening, ...change }).join(' ')).toBe(expected)
})

test.each([
  ['', 'IND', true],
  ['', 'IN', true],
  ['AE', 'IND', false],
  ['', '', false],
])('born in "%s" with the nationality "%s"', (born, nationality, expected) => {
  expect(isCustomerFromSubContinent(born, nationality)).toBe(expected)
})

test('each environment has its own tokens', () => {
  const config = buildConfig as { ENV_NAME: string }
  const tokens = ['dev', 'uat', 'prod', 'other'].map((name) => {
    config.ENV_NAME = name
    return [getActualAdjustEvent('ZACOPEN'), getActualAdjustEvent('TEST')]
  })
  config.ENV_NAME = 'dev'
  const [dev, uat, prod, other] = tokens
  expect(dev).toEqual([expect.stringMatching(/^[a-z0-9]{6}$/), expect.stringMatching(/^[a-z0-9]{6}$/)])
  expect(uat).toEqual(dev)
  // To be filled in by the bank.
  expect(prod).toEqual(['', undefined])
  expect(other).toEqual(['', ''])
})
