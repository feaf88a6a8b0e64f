import { journey, screen } from '@/core/navigation/screens'
import { BottomNavs } from '@/core/navigation/bottomNavs'

/** The bank's own home. */
export const homeRoutes = journey('signedIn', () => import('./HomeStack'), {
  [BottomNavs.Main]: screen({ entry: true, needs: null, tab: BottomNavs.Main }),
})
