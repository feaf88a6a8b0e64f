/** The kinds of status that a badge can show. */
export const Variants = {
  Success: 'success',
  Error: 'error',
  Warning: 'warning',
  InProgress: 'inProgress',
  Info: 'info',
} as const

export type Variant = (typeof Variants)[keyof typeof Variants]
