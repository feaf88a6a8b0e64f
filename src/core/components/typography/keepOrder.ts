import type { ReactNode } from 'react'

export const arabic = /\p{Script=Arabic}/u

/**
 * Keeps numbers and Latin words in order within a right-to-left line. Otherwise "1012 345" would read "345 1012",
 * "-45.00" would end with its sign, and an English sentence from the bank would start with its full stop.
 */
export const keepOrder = (text: ReactNode) =>
  typeof text === 'string' && /\d|[a-z][.!?:)…"”]+$/i.test(text) && !arabic.test(text) ? `\u2066${text}\u2069` : text
