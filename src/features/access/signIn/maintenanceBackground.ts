import { pictureUrl } from '@/core/utils/pictureUrl'
import { THEMES } from '@/themes/segments'

export const MAINTENANCE_BACKGROUND_COLOR = {
  CONV: 'rgba(255, 173, 139, 0.5)',
  OZA: 'rgba(79, 195, 247 , 0.5)',
  ISLAMIC: 'rgba(128, 202, 203 , 0.5)',
  PRIVATE: 'rgba(178, 179, 181,0.5)',
  GOLD: 'rgba(203, 188, 153,0.5)',
} as const

const kinds: Record<string, keyof typeof MAINTENANCE_BACKGROUND_COLOR> = {
  [THEMES.CONVENTIONALGOLD]: 'GOLD',
  [THEMES.ISLAMICGOLD]: 'GOLD',
  [THEMES.ISLAMIC]: 'ISLAMIC',
  [THEMES.CONVENTIONALPRIVATE]: 'PRIVATE',
  [THEMES.ISLAMICPRIVATE]: 'PRIVATE',
  [THEMES.OZA]: 'OZA',
  [THEMES.OZA_BUDGET]: 'OZA',
  [THEMES.OZA_SIMPLE]: 'OZA',
  [THEMES.OZA_PIM]: 'OZA',
}

/** The picture and colour of a segment's maintenance notice. */
export function getMaintenanceBackground(segment = '') {
  const kind = kinds[segment] ?? 'CONV'
  return {
    background_image: pictureUrl(`channel/app_login/maintenance/${kind.toLowerCase()}.png`),
    background_color: MAINTENANCE_BACKGROUND_COLOR[kind],
  }
}
