import {
  ROUTE_EARLY_BIRD_CASHBACK_INFO,
  ROUTE_MOTOR_INSURANCE_COMING_SOON,
  ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY,
  ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS,
  ROUTE_OFFERSDASHBOARD_VIEW_ALL_PRODUCTS,
  ROUTE_OFFERS_DASHBOARD,
  ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS,
  ROUTE_OZA_VIEW_OFFER_DETAILS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import type { Offer } from './offers'

/** The digital brand's home, and what its offers open. */
export const offersRoutes = journey('signedIn', () => import('./OffersDashboardStack'), {
  [ROUTE_OFFERS_DASHBOARD]: screen({ entry: true, tab: BottomNavs.Main }),
  [ROUTE_OFFERSDASHBOARD_VIEW_ALL_PRODUCTS]: screen({ entry: true, tab: BottomNavs.Main }),
  [ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS]: screen<{ data?: Offer[] | null; offersType?: string; title?: string }>({
    hub: true,
  }),
  [ROUTE_OZA_VIEW_OFFER_DETAILS]: screen<{ data?: Offer; arrowColor?: string }>(),
  [ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY]: screen(),
  [ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS]: screen(),
  [ROUTE_EARLY_BIRD_CASHBACK_INFO]: screen(),
  [ROUTE_MOTOR_INSURANCE_COMING_SOON]: screen(),
})
