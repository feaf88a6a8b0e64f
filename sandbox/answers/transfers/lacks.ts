import { Fields } from '../../http/fields'
import { countryOf } from '../beneficiaries/countries'
import type { Saved } from '../beneficiaries/list'

/** The fields of a beneficiary abroad that are missing or invalid by the current rules. */
export function lacksOf(saved: Saved) {
  const { bankCountryISO = 'AE' } = saved
  if (bankCountryISO === 'AE') return { missing: [], incorrect: [] }
  const { mandatoryAttributes = [], formattingRules = {} } = countryOf(bankCountryISO)
  const required = ['swiftCode', 'addressLine1', ...mandatoryAttributes.map(({ fieldName }) => fieldName)]
  const valueOf = (name: string) => String(saved[name as keyof Saved] ?? '')
  return {
    missing: required.filter((name) => !valueOf(name)),
    incorrect: required.filter(
      (name) => valueOf(name) && !new RegExp(formattingRules[`${name}Regex`] ?? '').test(valueOf(name)),
    ),
  }
}

/** Stores the details sent with a transfer, but only for fields that were missing or invalid. */
export function complete(saved: Saved, body: Fields) {
  const sent = new Fields(body.all.beneficiaryDetails)
  const { missing, incorrect } = lacksOf(saved)
  for (const name of [...missing, ...incorrect])
    if (sent.text(name, '')) Object.assign(saved, { [name]: sent.text(name).trim() })
}
