import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { ApiFailure } from '@/core/state/requestState'
import type { ConversionRate, Partner, Redemption } from '../shared/types'
import type {
  MerchantConversion,
  MerchantMember,
  RewardsJourneys,
  SkywardsConversion,
  SkywardsMember,
} from './conversions'

type OfMerchant = { merchantData: Partner }
/** The terms that were shown when the customer entered the points. */
type Entered = { rate: ConversionRate }
type Failed = { data?: Pick<ApiFailure, 'errorCode'> }

/** Converts points into those of another programme, the airline's or a merchant's, for the customer or as a gift. */
export const pointsConversionRoutes = journey('signedIn', () => import('./ConversionStack'), {
  [names.NAVIGATOR_CONVERT_SKYWARDS_STACK]: names.ROUTE_ORVANA_SKYWARDS_ENTER_CARD,
  [names.NAVIGATOR_GIFT_SKYWARDS_STACK]: names.ROUTE_SKYWARDS_GIFT_RECIEVER_PAGE,
  [names.ROUTE_ORVANA_SKYWARDS_ENTER_CARD]: screen<{ existingSkywardNumber?: string }>({
    entry: true,
    needs: ActionKeys.ORVANAREWARDS_VIEW,
  }),
  [names.ROUTE_SKYWARDS_GIFT_RECIEVER_PAGE]: screen<{ journeyType?: RewardsJourneys }>(),
  [names.ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL]: screen<SkywardsMember>(),
  [names.ROUTE_ORVANA_SKYWARDS_REVIEW]: screen<SkywardsConversion & Entered>(),
  [names.ROUTE_ORVANA_SKYWARDS_SUCCESS]: screen<SkywardsConversion & { data: Redemption }>(),
  [names.ROUTE_SKYWARDS_FAIL]: screen<Failed>(),
  [names.ROUTE_ABOUT_SKYWARDS_PAGE]: screen(),
  [names.ROUTE_SKYWARDS_TNC]: screen(),

  [names.NAVIGATOR_ORVANA_CONVERT_TO_OWN_STACK]: names.ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT,
  [names.NAVIGATOR_ORVANA_CONVERT_GIFT_STACK]: names.ROUTE_REWARDS_ADD_MERCHANT_GIFTEE_ACCOUNT,
  [names.ROUTE_REWARDS_CHOOSE_REDEEM_JOURNEY]: screen<OfMerchant>(),
  [names.ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT]: screen<OfMerchant & { existingMerchantNumber?: string }>(),
  [names.ROUTE_REWARDS_ADD_MERCHANT_GIFTEE_ACCOUNT]: screen<OfMerchant>(),
  [names.ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL]: screen<MerchantMember>(),
  [names.ROUTE_REWARDS_MERCHANT_REVIEW]: screen<MerchantConversion & Entered>(),
  [names.ROUTE_REWARDS_MERCHANT_SUCCESS]: screen<MerchantConversion & { data: Redemption }>(),
  [names.ROUTE_REWARDS_MERCHANT_FAIL]: screen<
    Failed & OfMerchant & { pageTitle: string; notEnoughPointsErrorDesc: string }
  >(),
  [names.ROUTE_ABOUT_MERCHANT]: screen<OfMerchant>(),
  [names.ROUTE_REWARDS_MERCHANT_TNC]: screen<{ merchantTermsCMSKey: string; childrenCmsId: string }>(),
  [names.ROUTE_REWARDS_MERCHANT_CHILD_TNC]: screen<{ merchantChildCMSKey: string }>(),
})
