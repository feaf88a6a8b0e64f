/** Edge lengths of drawings. */
export const ICON_SIZE = {
  XS: 12,
  S: 16,
  M: 20,
  L: 24,
  XL: 32,
  XXL: 40,
  XXXL: 48,
  XXXXL: 64,
  XXXXXL: 88,
  XXXXXXL: 120,
} as const

/** Edge lengths of the round chips behind drawings. */
export const CHIP_SIZE = { XXS: 24, XS: 32, S: 40, M: 48, L: 56, XL: 72 } as const
