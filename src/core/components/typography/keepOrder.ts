import type { ReactNode } from 'react'

export const arabic = /\p{Script=Arabic}/u

/**
 * Numbers and Latin words in a line that runs from right to left: without these marks "1012 345" would read "345 1012"
 * and "-45.00" would end with its sign; an English sentence of the bank's would begin with its full stop.
 */
export const keepOrder = (text: ReactNode) =>
  typeof text === 'string' && /\d|[a-z][.!?:)…"”]+$/i.test(text) && !arabic.test(text) ? `\u2066${text}\u2069` : text
