import { Fields } from '../../http/fields'
import { countryOf } from '../beneficiaries/countries'
import type { Saved } from '../beneficiaries/list'

/** What the bank of a beneficiary abroad would find missing or wrong today. */
export function lacksOf(saved: Saved) {
  const { bankCountryISO = 'AE' } = saved
  if (bankCountryISO === 'AE') return { missing: [], incorrect: [] }
  const { mandatoryAttributes = [], formattingRules = {} } = countryOf(bankCountryISO)
  const wanted = ['swiftCode', 'addressLine1', ...mandatoryAttributes.map(({ fieldName }) => fieldName)]
  const valueOf = (name: string) => String(saved[name as keyof Saved] ?? '')
  return {
    missing: wanted.filter((name) => !valueOf(name)),
    incorrect: wanted.filter(
      (name) => valueOf(name) && !new RegExp(formattingRules[`${name}Regex`] ?? '').test(valueOf(name)),
    ),
  }
}

/** Keeps what came with a transfer, as far as it was lacking: nothing else about a beneficiary changes this way. */
export function complete(saved: Saved, body: Fields) {
  const given = new Fields(body.all.beneficiaryDetails)
  const { missing, incorrect } = lacksOf(saved)
  for (const name of [...missing, ...incorrect])
    if (given.text(name, '')) Object.assign(saved, { [name]: given.text(name).trim() })
}
