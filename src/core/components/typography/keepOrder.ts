import type { ReactNode } from 'react'

export const arabic = /\p{Script=Arabic}/u

/**
 * Keeps numbers and Latin words in order within a right-to-left line. Otherwise "1012 345" would read "345 1012",
 * "-45.00" would end with its sign, and an English sentence from the bank would start with its full stop.
 */
export const keepOrder = (text: ReactNode) =>
  typeof text === 'string' && /\d|[a-z][.!?:)…"”]+$/i.test(text) && !arabic.test(text) ? `\u2066${text}\u2069` : text

const otherDirectionFirst = {
  rtl: /^\P{L}*\p{Script=Latin}.*\p{Script=Arabic}/su,
  ltr: /^\P{L}*\p{Script=Arabic}.*\p{Script=Latin}/su,
}

/**
 * Android ignores `writingDirection` and takes a text's direction from its first letter, which may be that of a currency
 * or a name: in Arabic, "AED 50 of AED 100" would read "AED 100 of AED 50". A mark before the text counts as its first
 * letter.
 */
export function directionMark(text: ReactNode, direction: 'rtl' | 'ltr') {
  const isMarked = typeof text === 'string' ? otherDirectionFirst[direction].test(text) : direction === 'rtl'
  return isMarked && (direction === 'rtl' ? '\u200f' : '\u200e')
}
