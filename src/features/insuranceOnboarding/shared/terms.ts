import { translate } from '@/core/i18n/texts'
import { EMIRATES, Gender } from './constants'
import './texts'

/** The insurer names its plans, covers and choices in English. Known names are translated. */
export const termOf = (term = '') =>
  term && translate(`codes.insuranceOnboarding.terms.${term.replace(/[^A-Za-z0-9]+/g, '_')}`, { defaultValue: term })

export const termOptions = (terms: readonly string[]) => terms.map((value) => ({ value, label: termOf(value) }))

export const emiratesList = () => termOptions(EMIRATES)
export const genderList = () => termOptions(Object.values(Gender))
