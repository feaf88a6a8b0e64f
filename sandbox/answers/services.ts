import { Endpoints } from '../../src/core/network/endpoints'
import type { ResponseOf } from '../../src/core/state/requestState'
import type { CountryGroups } from '../../src/core/lists/countries'
import type { ozaAccount } from '../../src/core/state/commonState'
import { answers, type Unread } from '../answering'
import { countryCodes, countryName } from '../bank/countries'

/** What several features of the app ask for alike. */

const country = (code: string) => ({ code, name: countryName(code) })
const allCountries = countryCodes.map(country).sort((one, other) => one.name.localeCompare(other.name))

answers.open(
  'GET',
  Endpoints.GET_COUNTRIES_ENDPOINT('kind'),
  ['kind'],
  (): CountryGroups => ({
    trending: ['IN', 'PK', 'PH', 'EG', 'GB'].map(country),
    allCountries,
  }),
)

answers.on('GET', Endpoints.GET_MOBILE_NUMBER, [], ({ customer }): Unread => ({ mobileNumber: customer.facts.mobile }))

answers.on('GET', Endpoints.GET_OZA_ACCOUNT, [], ({ customer }): ResponseOf<typeof ozaAccount> => {
  const { number: accountNumber, iban } = customer.accounts[0]!
  return { name: customer.facts.name, accountNumber, iban, swiftCode: 'VLMRAEAD' }
})
