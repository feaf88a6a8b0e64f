import {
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
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { pointsConversionRoutes } from './routes'
import { AboutMerchant, MerchantChildTNC, MerchantTNC } from './screens/aboutMerchant'
import {
  AddMerchantGifteeAccount,
  ChooseRedeemJourney,
  LinkMerchantAccount,
  MerchantConversionDetail,
  MerchantFail,
  MerchantRedeemSuccess,
  MerchantReview,
} from './screens/merchant'
import {
  AboutSkywards,
  SkywardConvertDetail,
  SkywardsConversionSuccess,
  SkywardsEnterCard,
  SkywardsFail,
  SkywardsGiftReciever,
  SkywardsReview,
  SkywardsTNC,
} from './screens/skywards'

export default stack(pointsConversionRoutes, {
  [ROUTE_ORVANA_SKYWARDS_ENTER_CARD]: SkywardsEnterCard,
  [ROUTE_SKYWARDS_GIFT_RECIEVER_PAGE]: SkywardsGiftReciever,
  [ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL]: SkywardConvertDetail,
  [ROUTE_ORVANA_SKYWARDS_REVIEW]: SkywardsReview,
  [ROUTE_ORVANA_SKYWARDS_SUCCESS]: SkywardsConversionSuccess,
  [ROUTE_SKYWARDS_FAIL]: SkywardsFail,
  [ROUTE_ABOUT_SKYWARDS_PAGE]: AboutSkywards,
  [ROUTE_SKYWARDS_TNC]: SkywardsTNC,

  [ROUTE_REWARDS_CHOOSE_REDEEM_JOURNEY]: withGraphQLClient(ChooseRedeemJourney),
  [ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT]: withGraphQLClient(LinkMerchantAccount),
  [ROUTE_REWARDS_ADD_MERCHANT_GIFTEE_ACCOUNT]: withGraphQLClient(AddMerchantGifteeAccount),
  [ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL]: withGraphQLClient(MerchantConversionDetail),
  [ROUTE_REWARDS_MERCHANT_REVIEW]: withGraphQLClient(MerchantReview),
  [ROUTE_REWARDS_MERCHANT_SUCCESS]: withGraphQLClient(MerchantRedeemSuccess),
  [ROUTE_REWARDS_MERCHANT_FAIL]: MerchantFail,
  [ROUTE_ABOUT_MERCHANT]: withGraphQLClient(AboutMerchant),
  [ROUTE_REWARDS_MERCHANT_TNC]: withGraphQLClient(MerchantTNC),
  [ROUTE_REWARDS_MERCHANT_CHILD_TNC]: MerchantChildTNC,
})
