import { translate } from '@/core/i18n/texts'
import { isIBan } from '@/core/utils/validators'
import './texts'

/** The countries that customers send most to. For any other IBAN only the check digits are validated. */
const ibanLengths = 'AE23 BH22 CH21 DE22 EG29 ES24 FR27 GB22 IE22 IT27 JO30 KW30 LB28 NL18 OM23 PK24 QA29 SA24 TR26'

export const ibanLengthOf = (iban: string) =>
  Number(
    ibanLengths
      .split(' ')
      .find((entry) => entry.slice(0, 2) === iban.slice(0, 2))
      ?.slice(2),
  ) || undefined

/** A form rule that validates the country, length and check digits of an IBAN. An empty one passes. */
export const validIban = (country?: string) => (iban: string) => {
  const length = ibanLengthOf(iban) ?? iban.length
  if (!iban) return undefined
  if (isAbroad(iban, country)) return translate('journey.number.ibanCountry', { country })
  if (iban.length !== length) return translate('journey.number.ibanLength', { length, typed: iban.length })
  return isIBan(iban) ? undefined : translate('journey.number.ibanWrong')
}

export const isAbroad = (iban: string, country?: string) => Boolean(country && !country.startsWith(iban.slice(0, 2)))

/** Numbers in this range are one digit shorter. */
export const cardLengthOf = (number: string) => (/^3[47]/.test(number) ? 15 : 16)

function luhnCheck(number: string) {
  const weighted = [...number].reverse().map((digit, at) => Number(digit) * (at % 2 ? 2 : 1))
  return weighted.reduce((sum, value) => sum + (value > 9 ? value - 9 : value), 0) % 10 === 0
}

/** A form rule that validates the length and check digit of a card number. An empty one passes. */
export const validCardNumber = () => (number: string) => {
  if (!number) return undefined
  if (number.length !== cardLengthOf(number)) return translate('journey.number.cardLength')
  return luhnCheck(number) ? undefined : translate('journey.number.cardWrong')
}
