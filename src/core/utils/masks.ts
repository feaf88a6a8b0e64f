import { isRightToLeft } from '@/core/i18n/texts'

/** In an Arabic sentence the groups of a masked number, or a Latin name and the full stop at its end, would change places. */
export const inOrder = (text: string) => (text && isRightToLeft() ? `\u2066${text}\u2069` : text)

/** A card's or an account's number with all but its last four characters hidden: "**** 4321". Empty without one. */
export const maskNumber = (number: string | null | undefined) => {
  const tail = (number ?? '').replace(/\W/g, '').slice(-4)
  return inOrder(tail && `**** ${tail}`)
}

/** A mobile number with its country and its last four digits: "+971 ** *** 4567". */
export const maskMobile = (number = '') => inOrder(number.replace(/^\+?(\d{3})\d+(\d{4})$/, '+$1 ** *** $2'))

/** A number of the UAE in its groups: "+971 50 123 4567", or "04 123 4567" for a landline. Any other as it is. */
export const formatMobile = (number = '') =>
  inOrder(
    number
      .replace(/^\+?971\s*(\d{2})\s*(\d{3})\s*(\d{4})$/, '+971 $1 $2 $3')
      .replace(/^(0[2-9])\s*(\d{3})\s*(\d{4})$/, '$1 $2 $3'),
  )

/** An IBAN as it is printed, in groups of four. What is copied or sent stays in one run. */
export const formatIban = (iban: string | null | undefined) =>
  (iban ?? '')
    .replace(/\s/g, '')
    .toUpperCase()
    .replace(/(.{4})(?=.)/g, '$1 ')
