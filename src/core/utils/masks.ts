import { isRightToLeft } from '@/core/i18n/texts'

/**
 * Keeps a masked number or a Latin name in order within an Arabic sentence. Otherwise the groups of the number, or the
 * name and the full stop after it, would change places.
 */
export const inOrder = (text: string) => (text && isRightToLeft() ? `\u2066${text}\u2069` : text)

/** Masks a card or account number except for its last four characters: "**** 4321". Empty without a number. */
export const maskNumber = (number: string | null | undefined) => {
  const tail = (number ?? '').replace(/\W/g, '').slice(-4)
  return inOrder(tail && `**** ${tail}`)
}

/**
 * Masks a mobile number except for its country code and its last four digits: "+971 ** *** 4567". One that the bank has
 * masked stays unchanged.
 */
export function maskMobile(number = '') {
  const digits = number.replace(/[\s()+-]|^00/g, '').replace(/^0?(?=5\d{8}$)/, '971')
  return inOrder(/^\d{8,}$/.test(digits) ? `+${digits.slice(0, 3)} ** *** ${digits.slice(-4)}` : number)
}

/**
 * Groups the digits of a UAE number: "+971 50 123 4567", or "04 123 4567" for a landline. Other numbers stay unchanged.
 */
export const formatMobile = (number = '') =>
  inOrder(
    number
      .replace(/^\+?971\s*(\d{2})\s*(\d{3})\s*(\d{4})$/, '+971 $1 $2 $3')
      .replace(/^(0[2-9])\s*(\d{3})\s*(\d{4})$/, '$1 $2 $3'),
  )

/** Formats an IBAN for display, in groups of four. To copy or send it, leave out the spaces. */
export const formatIban = (iban: string | null | undefined) =>
  (iban ?? '')
    .replace(/\s/g, '')
    .toUpperCase()
    .replace(/(.{4})(?=.)/g, '$1 ')
