/** The segment codes, as the bank sends them. */
export const THEMES = {
  CONVENTIONAL: 'CONV',
  CONVENTIONALGOLD: 'CONV_GOLD',
  CONVENTIONALPRIVATE: 'CONV_PRIVATE',
  ISLAMIC: 'ISLAMIC',
  ISLAMICGOLD: 'ISLAMIC_GOLD',
  ISLAMICPRIVATE: 'ISLAMIC_PRIVATE',
  OZA: 'OZA',
  OZA_BUDGET: 'OZA_BUDGET',
  OZA_SIMPLE: 'OZA_SIMPLE',
  OZA_PIM: 'OZA_PIM',
} as const

export type Segment = (typeof THEMES)[keyof typeof THEMES]

const shortForms: Record<string, Segment> = {
  ISL_GOLD: THEMES.ISLAMICGOLD,
  ISL_PVT: THEMES.ISLAMICPRIVATE,
  CONV_PVT: THEMES.CONVENTIONALPRIVATE,
}

/** The app's code for a segment. Sessions contain a short form for some of them. */
export const segmentOf = (code: string): string => shortForms[code] ?? code

export const USERTYPES = { RETAIL: 'RETAIL' } as const
