import { journey, screen } from '@/core/navigation/screens'
import { BottomNavs } from '@/core/navigation/bottomNavs'

/** The tab with all further services. */
export const moreRoutes = journey('signedIn', () => import('./MoreStack'), {
  [BottomNavs.More]: screen({ entry: true, needs: null, tab: BottomNavs.More }),
})
