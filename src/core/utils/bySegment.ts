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

/** Returns a segment's variant of a picture, or the conventional one if it has none. */
export function bySegment<Variant>(
  segment: string,
  variants: { Conventional: Variant } & Partial<Record<Family, Variant>>,
) {
  const family = families[segment]
  return (family && variants[family]) ?? variants.Conventional
}
