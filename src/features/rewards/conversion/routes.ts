import {
  NAVIGATOR_CONVERT_SKYWARDS_STACK,
  NAVIGATOR_GIFT_SKYWARDS_STACK,
  NAVIGATOR_ORVANA_CONVERT_GIFT_STACK,
  NAVIGATOR_ORVANA_CONVERT_TO_OWN_STACK,
  ROUTE_ABOUT_MERCHANT,
  ROUTE_ABOUT_SKYWARDS_PAGE,
  ROUTE_ORVANA_SKYWARDS_ENTER_CARD,
  ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL,
  ROUTE_ORVANA_SKYWARDS_REVIEW,
  ROUTE_ORVANA_SKYWARDS_SUCCESS,
  ROUTE_REWARDS_ADD_MERCHANT_GIFTEE_ACCOUNT,
  ROUTE_REWARDS_CHOOSE_REDEEM_JOURNEY,
  ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT,
  ROUTE_REWARDS_MERCHANT_CHILD_TNC,
  ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL,
  ROUTE_REWARDS_MERCHANT_FAIL,
  ROUTE_REWARDS_MERCHANT_REVIEW,
  ROUTE_REWARDS_MERCHANT_SUCCESS,
  ROUTE_REWARDS_MERCHANT_TNC,
  ROUTE_SKYWARDS_FAIL,
  ROUTE_SKYWARDS_GIFT_RECIEVER_PAGE,
  ROUTE_SKYWARDS_TNC,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { ApiFailure } from '@/core/state/requestState'
import type { Partner, Redemption } from '../types'
import type {
  MerchantConversion,
  MerchantMember,
  RewardsJourneys,
  SkywardsConversion,
  SkywardsMember,
} from './conversions'

type OfMerchant = { merchantData: Partner }
type Failed = { data?: Pick<ApiFailure, 'errorCode'> }

/** Points into another programme, the airline's or a merchant's, for oneself or as a gift. */
export const pointsConversionRoutes = journey('signedIn', () => import('./ConversionStack'), {
  [NAVIGATOR_CONVERT_SKYWARDS_STACK]: ROUTE_ORVANA_SKYWARDS_ENTER_CARD,
  [NAVIGATOR_GIFT_SKYWARDS_STACK]: ROUTE_SKYWARDS_GIFT_RECIEVER_PAGE,
  [ROUTE_ORVANA_SKYWARDS_ENTER_CARD]: screen<{ existingSkywardNumber?: string }>({ entry: true }),
  [ROUTE_SKYWARDS_GIFT_RECIEVER_PAGE]: screen<{ journeyType?: RewardsJourneys }>(),
  [ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL]: screen<SkywardsMember>(),
  [ROUTE_ORVANA_SKYWARDS_REVIEW]: screen<SkywardsConversion>(),
  [ROUTE_ORVANA_SKYWARDS_SUCCESS]: screen<SkywardsConversion & { data: Redemption }>(),
  [ROUTE_SKYWARDS_FAIL]: screen<Failed>(),
  [ROUTE_ABOUT_SKYWARDS_PAGE]: screen(),
  [ROUTE_SKYWARDS_TNC]: screen(),

  [NAVIGATOR_ORVANA_CONVERT_TO_OWN_STACK]: ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT,
  [NAVIGATOR_ORVANA_CONVERT_GIFT_STACK]: ROUTE_REWARDS_ADD_MERCHANT_GIFTEE_ACCOUNT,
  [ROUTE_REWARDS_CHOOSE_REDEEM_JOURNEY]: screen<OfMerchant>(),
  [ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT]: screen<OfMerchant & { existingMerchantNumber?: string }>(),
  [ROUTE_REWARDS_ADD_MERCHANT_GIFTEE_ACCOUNT]: screen<OfMerchant>(),
  [ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL]: screen<MerchantMember>(),
  [ROUTE_REWARDS_MERCHANT_REVIEW]: screen<MerchantConversion>(),
  [ROUTE_REWARDS_MERCHANT_SUCCESS]: screen<MerchantConversion & { data: Redemption }>(),
  [ROUTE_REWARDS_MERCHANT_FAIL]: screen<
    Failed & OfMerchant & { pageTitle: string; notEnoughPointsErrorDesc: string }
  >(),
  [ROUTE_ABOUT_MERCHANT]: screen<OfMerchant>(),
  [ROUTE_REWARDS_MERCHANT_TNC]: screen<{ merchantTermsCMSKey: string; childrenCmsId: string }>(),
  [ROUTE_REWARDS_MERCHANT_CHILD_TNC]: screen<{ merchantChildCMSKey: string }>(),
})
