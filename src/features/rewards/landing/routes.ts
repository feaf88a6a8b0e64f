import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { PointsSummary } from '@/features/products/holdings/types'
import type { Partner } from '../shared/types'
import type { Shortfall } from '../shared/useShortfall'
import type { OrvanaPointBreakUp } from '../statement/movements'

/** The programme's home. `productInfo` comes from the home's tile; its points are shown until the response arrives. */
export const rewardsRoutes = journey('signedIn', () => import('./RewardsStack'), {
  [names.NAVIGATOR_REWARDS_STACK]: names.ROUTE_REWARDS_LANDING_PAGE,
  [names.ROUTE_REWARDS_LANDING_PAGE]: screen<{ productInfo?: { summary?: Partial<PointsSummary> } }>({
    entry: true,
    needs: ActionKeys.ORVANAREWARDS_VIEW,
    hub: true,
  }),
  [names.ROUTE_REWARDS_FEATURE_LIST_PAGE]: screen<PointsSummary>({ hub: true }),
  [names.ROUTE_NOT_ENOUGH_REWARDS_PAGE]: screen<
    Shortfall & { title: string; minimumNotAvailableError?: string; giftCard?: Partner }
  >(),
  [names.ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE]: screen<Shortfall>(),
  [names.ROUTE_REWARDS_ORVANA_STATEMENT]: screen(),
  [names.ROUTE_REWARDS_ORVANA_TRANSACTION_VIEW]: screen<{ kind: OrvanaPointBreakUp }>(),
  [names.ROUTE_ORVANA_TNC]: screen({ shared: true }),
  [names.ROUTE_POINTS_TNC]: screen({ shared: true }),
})
