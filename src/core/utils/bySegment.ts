import { THEMES } from '@/themes/segments'

type Family = 'Gold' | 'Private' | 'Islamic' | 'OzaSimple'

const families: Record<string, Family | undefined> = {
  [THEMES.CONVENTIONALGOLD]: 'Gold',
  [THEMES.ISLAMICGOLD]: 'Gold',
  [THEMES.CONVENTIONALPRIVATE]: 'Private',
  [THEMES.ISLAMICPRIVATE]: 'Private',
  [THEMES.ISLAMIC]: 'Islamic',
  [THEMES.OZA_SIMPLE]: 'OzaSimple',
}

/** Of the variants of a picture, the one for a segment; the conventional one where it has none of its own. */
export function bySegment<Variant>(
  segment: string,
  variants: { Conventional: Variant } & Partial<Record<Family, Variant>>,
) {
  const family = families[segment]
  return (family && variants[family]) ?? variants.Conventional
}
