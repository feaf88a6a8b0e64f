import { suggestedCountry } from './countryOfPlace'

test.each([
  [[], 'JO'],
  [['EG'], 'EG'],
  [['LB', 'JO'], 'JO'],
  [['LB', 'LY'], ''],
])('for a town in %j, a customer from Jordan sees the country “%s”', (found, country) => {
  expect(
    suggestedCountry(
      found.map((code) => ({ code })),
      'JO',
    ),
  ).toBe(country)
})
