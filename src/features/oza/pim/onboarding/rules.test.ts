import { accountRequestOf, checkChildId, formatTaxDetailsRequest, nothingDeclared } from './rules'

afterEach(() => jest.useRealTimers())

test.each([
  ['2014-06-16', '2030-01-01', 'E_INVALID_OCR_AGE_UNDER_12'],
  ['2014-06-15', '2030-01-01', undefined],
  ['2008-06-16', '2030-01-01', undefined],
  ['2008-06-15', '2020-01-01', 'E_INVALID_OCR_AGE_ABOVE_17'],
  ['2012-01-01', '2026-06-01', 'E_INVALID_OCR_EID_EXPIRED'],
])('on 15 June 2026, the ID of a child born %s that ends %s gives %s', (birth_date, expiry_date, code) => {
  jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) })
  expect(checkChildId({ identity_number: '784201212345671', birth_date, expiry_date })).toBe(code)
})

test('the tax details name each other country with its number alone', () => {
  const countriesWithTaxNumber = [{ code: 'IN', taxNumber: '42', noTaxReason: '' }]
  const form = {
    ...nothingDeclared,
    countriesWithTaxNumber,
    sourceOfFunds: 'Salary',
    placeOfBirth: 'Pune',
    countryOfBirth: 'IN',
  }
  const { crsDetailsDto, fatcaDetailsDto, sourceOfFunds } = formatTaxDetailsRequest(form)
  expect(crsDetailsDto.countriesWithTaxNumber).toEqual([{ taxCountry: 'IN', taxNumber: '42' }])
  expect([crsDetailsDto.taxPayerOtherThanUsAndUae, sourceOfFunds]).toEqual([true, 'SALARY'])
  expect(Object.values(fatcaDetailsDto)).toEqual(Array(9).fill(false))
})

test('an empty line of the address leaves no gap in any of the three addresses', () => {
  const home = { flat: '12', building: ' ', area: 'Al Safa', emirate: 'Dubai' }
  const { addressDetailsDto } = accountRequestOf(home, { name: 'Dana', deviceId: '1', doNotCall: true })
  expect(addressDetailsDto.map(({ addressType, fullAddress }) => `${addressType}: ${fullAddress}`)).toEqual([
    'HOME: 12, Al Safa, Dubai',
    'PERMANENT: 12, Al Safa, Dubai',
    'EMPLOYER: 12, Al Safa, Dubai',
  ])
})
