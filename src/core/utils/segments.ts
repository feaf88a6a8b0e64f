import { buildConfig } from '@/core/config/buildConfig'
import { ActionKeys } from '@/core/session/actionKeys'
import { APP_ID } from '@/core/state/appActions'
import { THEMES } from '@/themes/segments'

/** Whether this build is the digital brand's app. */
export const isOzaApp = () => buildConfig.APP_ID === APP_ID.OZA

export const islamicSegments: readonly string[] = [THEMES.ISLAMIC, THEMES.ISLAMICGOLD, THEMES.ISLAMICPRIVATE]
export const isIslamic = (segment: string) => islamicSegments.includes(segment)

/** The segments of private banking; the wealth back end has shorter names for them. */
const privateSegments: readonly string[] = [THEMES.CONVENTIONALPRIVATE, THEMES.ISLAMICPRIVATE, 'CONV_PVT', 'ISL_PVT']
export const isPrivate = (segment: string) => privateSegments.includes(segment)

const chips: Record<string, string[]> = {
  [THEMES.CONVENTIONALGOLD]: ['gold'],
  [THEMES.CONVENTIONALPRIVATE]: ['privateBanking'],
  [THEMES.ISLAMIC]: ['islamic'],
  [THEMES.ISLAMICGOLD]: ['islamic', 'gold'],
  [THEMES.ISLAMICPRIVATE]: ['islamic', 'privateBanking'],
  [THEMES.OZA]: ['oza'],
  [THEMES.OZA_BUDGET]: ['oza'],
  [THEMES.OZA_PIM]: ['oza'],
  [THEMES.OZA_SIMPLE]: ['oza', 'simple'],
}

/** The chips that name a customer's segment. Their texts are under "dashboard.chipTexts". */
export const getUserSegmentTextIDs = (segment: string | undefined): string[] => chips[segment ?? ''] ?? []

/** The chip of a user type, such as "retail". */
export const getUserTypeTextID = (userType: string | undefined) => (userType ?? '').toLowerCase()

/** The keys with which the bank can hide a currency's products. Gold and silver are investments. */
export const getViewProductPermissionsKeys = (currency: string | undefined): string[] =>
  currency === 'XAU' || currency === 'XAG' ? [ActionKeys.INVESTMENTS_VIEW] : []
