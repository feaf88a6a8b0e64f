import type { FontTable } from '@/themes/individual/shared/getTheme'
import { familyOf } from './fontFaces'

export const FONT_FAMILY_BOLD = familyOf('29LTBukra-Bold')

export const Fonts: FontTable = {
  thin: { fontFamily: familyOf('29LTBukra-Thin'), fontWeight: '200' },
  light: { fontFamily: familyOf('29LTBukra-Light'), fontWeight: '300' },
  regular: { fontFamily: familyOf('29LTBukra-Regular'), fontWeight: '400' },
  medium: { fontFamily: familyOf('29LTBukra-Medium'), fontWeight: '500' },
  semibold: { fontFamily: familyOf('29LTBukra-SemiBold'), fontWeight: '600' },
  bold: { fontFamily: FONT_FAMILY_BOLD, fontWeight: '700' },
}

/**
 * Returns the whole font table, or one weight of it. With `familyOnly` it returns only that weight's family name (true)
 * or numeric weight (false).
 */
export function getFontFamily(weight?: string, familyOnly?: boolean) {
  const entry = Object.hasOwn(Fonts, weight ?? '') ? Fonts[weight as keyof FontTable] : undefined
  if (!entry) return Fonts
  if (typeof familyOnly !== 'boolean') return entry
  return familyOnly ? entry.fontFamily : entry.fontWeight
}
