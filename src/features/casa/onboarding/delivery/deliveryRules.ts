import type { Translate } from '@/core/i18n/textKeys'
import { Emirates } from '@/core/utils/countries'
import { RegEx, fillPattern } from '@/core/utils/validators'

export const DeliveryFieldType = {
  ADDRESS: 'address',
  PERMEANENT_ADDRESS: 'permanent_address',
  PERMEANENT_CITY: 'permanent_city',
  PERMEANENT_LANDMARK: 'permanent_landmark',
  DEBITCARD: 'debitcard',
} as const

const letters = fillPattern(RegEx.ALPHABETS_ONLY_WITH_SPACE)
const addressText = fillPattern(RegEx.ALPHA_NUMERIC_SPL_CHARS_ONLY, { splChars: ' /.,#-' })
const ofAddress = { minCharactersError: 'addressError', regExError: 'addressRegExError' } as const

const deliveryFieldInfo = {
  debitcard: {
    minCharacters: 5,
    regEx: letters,
    minCharactersError: 'nameOnDebitCardError',
    regExError: 'nameOnDebitCardRegExError',
  },
  address: { minCharacters: 10, regEx: addressText, ...ofAddress },
  permanent_address: { minCharacters: 10, regEx: addressText, ...ofAddress },
  permanent_city: { minCharacters: 3, regEx: letters, ...ofAddress },
  permanent_landmark: { minCharacters: 5, regEx: addressText, ...ofAddress },
} as const

export const deliveryRule = (t: Translate, field: keyof typeof deliveryFieldInfo) => (typed: string) => {
  const { minCharacters, minCharactersError, regEx, regExError } = deliveryFieldInfo[field]
  const text = typed.trim()
  const error = text.length < minCharacters ? minCharactersError : !regEx.test(text) && regExError
  return error && t(`codes.casa.onboarding.deliveryDetails.${error}`, { least: minCharacters })
}

export const emiratesValues = [
  { key: Emirates.ABU_DHABI, title: 'Abu Dhabi' },
  { key: Emirates.AJMAN, title: 'Ajman' },
  { key: Emirates.DUBAI, title: 'Dubai' },
  { key: Emirates.FUJAIRAH, title: 'Fujairah' },
  { key: Emirates.RAS_AL_KHAIMAH, title: 'Ras Al Khaimah' },
  { key: Emirates.SHARJAH, title: 'Sharjah' },
  { key: Emirates.UMM_AL_QUWAIN, title: 'Umm Al Quwain' },
]

/** The emirate that is mentioned first in the text. */
export function getEmirate(text: string) {
  const named = new RegExp(emiratesValues.map(({ title }) => title).join('|'), 'i').exec(text)?.[0].toLowerCase()
  return emiratesValues.find(({ title }) => title.toLowerCase() === named)?.title ?? ''
}

export const NAME_ON_CARD_LENGTH = 24

/** The first and the last name, cut to the length that fits on a card. */
export function suggestCardName(fullName: string) {
  const [first = '', ...rest] = fullName
    .replace(/[^A-Za-z ]/g, '')
    .split(' ')
    .filter(Boolean)
  return [first, ...rest.slice(-1)].join(' ').slice(0, NAME_ON_CARD_LENGTH)
}
