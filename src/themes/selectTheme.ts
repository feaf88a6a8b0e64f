/*
 * Finds the theme for a country, user type and segment, and adds the fonts to it. A choice is
 * looked up in `themeTable`, and a missing or unknown value ends at the conventional regular
 * theme. `getSelectedTheme` builds on that result and keeps one copy with fonts for each theme in
 * `withFonts`.
 */
import { getFontFamily } from '@/core/components/typography/fonts'
import { conventionalGold } from './individual/shared/conventionalGold/theme'
import { conventionalPrivate } from './individual/shared/conventionalPrivate/theme'
import { conventionalRegular } from './individual/shared/conventionalRegular/theme'
import type { AppTheme } from './individual/shared/getTheme'
import { islamicGold } from './individual/shared/islamicGold/theme'
import { islamicPrivate } from './individual/shared/islamicPrivate/theme'
import { islamicRegular } from './individual/shared/islamicRegular/theme'
import { oza } from './individual/shared/oza/theme'
import { ozaPim } from './individual/shared/ozaPim/theme'
import { ozaSimple } from './individual/shared/ozaSimple/theme'
import { type Segment, THEMES, USERTYPES } from './segments'

export type SegmentChoice = { userSegments?: string; userType?: string; countryCode?: string }

/**
 * The `Record` type demands a theme for each code in `THEMES`, so a new segment doesn't compile
 * without one. Two codes may share one object, as OZA and OZA_BUDGET do.
 */
export const segmentThemes: Record<Segment, AppTheme> = {
  [THEMES.CONVENTIONAL]: conventionalRegular,
  [THEMES.CONVENTIONALGOLD]: conventionalGold,
  [THEMES.CONVENTIONALPRIVATE]: conventionalPrivate,
  [THEMES.ISLAMIC]: islamicRegular,
  [THEMES.ISLAMICGOLD]: islamicGold,
  [THEMES.ISLAMICPRIVATE]: islamicPrivate,
  [THEMES.OZA]: oza,
  [THEMES.OZA_BUDGET]: oza,
  [THEMES.OZA_SIMPLE]: ozaSimple,
  [THEMES.OZA_PIM]: ozaPim,
}

/**
 * Country and user type keys must be in capitals, because the lookup converts its input to them.
 */
const themeTable: Record<string, Record<string, Record<string, AppTheme>>> = {
  AE: { [USERTYPES.RETAIL]: segmentThemes },
}

/** The theme of a segment, or the conventional regular one if it isn't in the table. */
export function selectThemeForSegment({ userSegments = '', userType = '', countryCode = '' }: SegmentChoice): AppTheme {
  const themes = themeTable[countryCode.trim().toUpperCase()]?.[userType.toUpperCase()] ?? {}
  // Without `hasOwn`, a segment such as 'constructor' would find an inherited function and return
  // it as a theme.
  return (Object.hasOwn(themes, userSegments) && themes[userSegments]) || conventionalRegular
}

/**
 * The key is the theme object, so different choices that lead to one theme share an entry.
 */
const withFonts = new Map<AppTheme, AppTheme>()

/** A segment's theme with the brand's fonts. */
export function getSelectedTheme(choice: SegmentChoice): AppTheme {
  const theme = selectThemeForSegment(choice)
  // Always the same object, because `makeStyles` caches the styles by theme.
  let selected = withFonts.get(theme)
  // The fonts are read once for each theme, at its first use. The spread leaves the object in
  // `segmentThemes` unchanged, but nested values such as the colours are shared with it.
  if (!selected) withFonts.set(theme, (selected = { ...theme, fonts: getFontFamily() as AppTheme['fonts'] }))
  return selected
}
