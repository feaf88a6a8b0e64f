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

export const nameRules: Rule<string>[] = [
  filled,
  fits(/^.{2,50}$/, 'validation.fullname_length'),
  fits(RegEx.ALPHABETS_ONLY_WITH_SPACE, 'validation.alphabets_only'),
]

export const twoNames: Rule<string> = (name) =>
  !firstLastNameSeparator(name).lastName && translate('codes.insuranceOnboarding.twoNames')

export const contactRules = {
  fullName: nameRules,
  mobile: [filled, fits(RegEx.UAE_NUMBER, 'validation.invalid_format')],
  email: [filled, fits(RegEx.EMAIL, 'validation.invalid_format')],
}

export const emiratesIdRules = [filled, fits(/^784-\d{4}-\d{7}-\d$/, 'validation.invalid_format')]

export const nameProblem = (name: string) => nameRules.map((rule) => rule(name, undefined)).find(Boolean) || false
