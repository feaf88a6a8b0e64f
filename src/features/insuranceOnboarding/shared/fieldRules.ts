import { rules } from '@/core/components'
import type { Rule } from '@/core/components/forms/rules'
import type { TextKey } from '@/core/i18n/textKeys'
import { translate } from '@/core/i18n/texts'
import { RegEx } from '@/core/utils/validators'
import { firstLastNameSeparator } from './formats'
import './texts'

export const filled: Rule<unknown> = (value) => rules.required(translate('validation.cannotBeEmpty'))(value, undefined)

export const fits =
  (pattern: string | RegExp, key: TextKey): Rule<string> =>
  (value) =>
    Boolean(value) && !new RegExp(pattern).test(value) && translate(key)

const nameRulesWith = (letters: string): Rule<string>[] => [
  filled,
  fits(/^.{2,50}$/, 'validation.fullname_length'),
  fits(letters, 'validation.alphabets_only'),
]

export const nameRules = nameRulesWith(RegEx.ALPHABETS_ONLY_WITH_SPACE)
export const beneficiaryNameRules = nameRulesWith("^[A-Za-z '-]+$")

export const twoNames: Rule<string> = (name) =>
  !firstLastNameSeparator(name).lastName && translate('codes.insuranceOnboarding.twoNames')

/** The rules for a name that was filled in. It may have a hyphen, so it is only checked once it is changed. */
export const unlessGiven = (given: string | undefined, rulesOfName: Rule<string>[]): Rule<string>[] =>
  rulesOfName.map((rule) => (name, values) => !(given && name === given) && rule(name, values))

export const contactRules = (given: { fullName: string; email: string }, longestEmail = 70) => ({
  fullName: unlessGiven(given.fullName, nameRules),
  mobile: [filled, fits(RegEx.UAE_NUMBER, 'validation.invalid_format')],
  email: [filled, fits(RegEx.EMAIL, 'validation.invalid_format'), rules.atMost(longestEmail, given.email)],
})

export const emiratesIdRules = [filled, fits(/^784-\d{4}-\d{7}-\d$/, 'validation.invalid_format')]

export const nameProblem = (name: string, rulesOfName = nameRules) =>
  rulesOfName.map((rule) => rule(name, undefined)).find(Boolean) || false
