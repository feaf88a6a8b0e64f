/** Corner radii: small marks, boxes for digits, fields and buttons, cards and sheets, large pictures, circles. */
export const radius = { xs: 4, sm: 8, md: 12, lg: 16, xl: 24, round: 999 } as const

/** Shadows, as `boxShadow`, by the height of a surface above the page. */
export const shadow = {
  low: '0 1px 3px rgba(27, 24, 24, 0.08)',
  mid: '0 2px 12px rgba(27, 24, 24, 0.10)',
  high: '0 -4px 24px rgba(27, 24, 24, 0.14)',
} as const

/** Durations of motion in milliseconds. */
export const motion = { quick: 120, normal: 200, slow: 320, patience: 300 } as const

/** The size of the smallest element that a finger hits reliably. */
export const TOUCH_TARGET = 44

/** The side padding of a page. */
export const GUTTER = 24
