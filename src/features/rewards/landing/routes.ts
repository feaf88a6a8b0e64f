import {
  NAVIGATOR_REWARDS_STACK,
  ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE,
  ROUTE_NOT_ENOUGH_REWARDS_PAGE,
  ROUTE_ORVANA_TNC,
  ROUTE_POINTS_TNC,
  ROUTE_REWARDS_FEATURE_LIST_PAGE,
  ROUTE_REWARDS_LANDING_PAGE,
  ROUTE_REWARDS_ORVANA_STATEMENT,
  ROUTE_REWARDS_ORVANA_TRANSACTION_VIEW,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { PointsSummary } from '@/features/products/holdings/types'
import type { OrvanaPointBreakUp } from '../statement/movements'
import type { Partner } from '../types'

type Shortfall = { orvanPoints: number; minimumRequired: number | string }

/** The programme's home. `productInfo` is the home's tile, whose figure shows until the bank has answered. */
export const rewardsRoutes = journey('signedIn', () => import('./RewardsStack'), {
  [NAVIGATOR_REWARDS_STACK]: ROUTE_REWARDS_LANDING_PAGE,
  [ROUTE_REWARDS_LANDING_PAGE]: screen<{ productInfo?: { summary?: Partial<PointsSummary> } }>({
    entry: true,
    hub: true,
  }),
  [ROUTE_REWARDS_FEATURE_LIST_PAGE]: screen<PointsSummary>({ hub: true }),
  [ROUTE_NOT_ENOUGH_REWARDS_PAGE]: screen<
    Shortfall & { title: string; minimumNotAvailableError?: string; giftCard?: Partner }
  >(),
  [ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE]: screen<Shortfall>(),
  [ROUTE_REWARDS_ORVANA_STATEMENT]: screen(),
  [ROUTE_REWARDS_ORVANA_TRANSACTION_VIEW]: screen<{ kind: OrvanaPointBreakUp }>(),
  [ROUTE_ORVANA_TNC]: screen({ shared: true }),
  [ROUTE_POINTS_TNC]: screen({ shared: true }),
})
