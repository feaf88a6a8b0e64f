import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import type { Offer } from './offers'

/** The home page of the digital brand, and the pages of its offers. */
export const offersRoutes = journey('signedIn', () => import('./OffersDashboardStack'), {
  [names.ROUTE_OFFERS_DASHBOARD]: screen({ entry: true, needs: ActionKeys.OFFERSDASHBOARD_VIEW, tab: BottomNavs.Main }),
  [names.ROUTE_OFFERSDASHBOARD_VIEW_ALL_PRODUCTS]: screen({
    entry: true,
    needs: ActionKeys.OFFERSDASHBOARD_VIEW,
    tab: BottomNavs.Main,
  }),
  [names.ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS]: screen<{
    data?: Offer[] | null
    offersType?: string
    title?: string
  }>({
    hub: true,
  }),
  [names.ROUTE_OZA_VIEW_OFFER_DETAILS]: screen<{ data?: Offer; arrowColor?: string }>(),
  [names.ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY]: screen(),
  [names.ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS]: screen(),
  [names.ROUTE_EARLY_BIRD_CASHBACK_INFO]: screen(),
  [names.ROUTE_MOTOR_INSURANCE_COMING_SOON]: screen(),
})
