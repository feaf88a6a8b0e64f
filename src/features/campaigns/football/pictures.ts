/*
 * Builds the addresses of the campaign's pictures for the customer's segment, with OZA as the
 * fallback.
 */
import { useUserSegment } from '@/core/components'
import { THEMES } from '@/themes/segments'
import { campaignUrl } from '../shared/pictures'

export function useFootballPictures() {
  const segment = useUserSegment().userSegments || THEMES.OZA
  return {
    entry: campaignUrl(`footballFever/entryPoint/${segment}/score-goal.svg`),
    earned: campaignUrl(`footballFever/success/${segment}/success_screen.svg`),
    // BURGER_KING becomes burger_king-gift.svg.
    giftOf: (type: string) => campaignUrl(`footballFever/success/${segment}/${type.toLowerCase()}-gift.svg`),
  }
}
