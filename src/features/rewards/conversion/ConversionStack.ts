import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { pointsConversionRoutes } from './routes'
import AboutMerchant from './screens/AboutMerchant'
import AboutSkywards from './screens/AboutSkywards'
import AddMerchantGifteeAccount from './screens/AddMerchantGifteeAccount'
import ChooseRedeemJourney from './screens/ChooseRedeemJourney'
import LinkMerchantAccount from './screens/LinkMerchantAccount'
import MerchantChildTNC from './screens/MerchantChildTNC'
import MerchantConversionDetail from './screens/MerchantConversionDetail'
import MerchantFail from './screens/MerchantFail'
import MerchantRedeemSuccess from './screens/MerchantRedeemSuccess'
import MerchantReview from './screens/MerchantReview'
import MerchantTNC from './screens/MerchantTNC'
import SkywardConvertDetail from './screens/SkywardConvertDetail'
import SkywardsConversionSuccess from './screens/SkywardsConversionSuccess'
import SkywardsEnterCard from './screens/SkywardsEnterCard'
import SkywardsFail from './screens/SkywardsFail'
import SkywardsGiftReciever from './screens/SkywardsGiftReciever'
import SkywardsReview from './screens/SkywardsReview'
import SkywardsTNC from './screens/SkywardsTNC'

export default stack(pointsConversionRoutes, {
  [names.ROUTE_ORVANA_SKYWARDS_ENTER_CARD]: SkywardsEnterCard,
  [names.ROUTE_SKYWARDS_GIFT_RECIEVER_PAGE]: SkywardsGiftReciever,
  [names.ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL]: SkywardConvertDetail,
  [names.ROUTE_ORVANA_SKYWARDS_REVIEW]: SkywardsReview,
  [names.ROUTE_ORVANA_SKYWARDS_SUCCESS]: SkywardsConversionSuccess,
  [names.ROUTE_SKYWARDS_FAIL]: SkywardsFail,
  [names.ROUTE_ABOUT_SKYWARDS_PAGE]: AboutSkywards,
  [names.ROUTE_SKYWARDS_TNC]: SkywardsTNC,

  [names.ROUTE_REWARDS_CHOOSE_REDEEM_JOURNEY]: withGraphQLClient(ChooseRedeemJourney),
  [names.ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT]: withGraphQLClient(LinkMerchantAccount),
  [names.ROUTE_REWARDS_ADD_MERCHANT_GIFTEE_ACCOUNT]: withGraphQLClient(AddMerchantGifteeAccount),
  [names.ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL]: withGraphQLClient(MerchantConversionDetail),
  [names.ROUTE_REWARDS_MERCHANT_REVIEW]: withGraphQLClient(MerchantReview),
  [names.ROUTE_REWARDS_MERCHANT_SUCCESS]: withGraphQLClient(MerchantRedeemSuccess),
  [names.ROUTE_REWARDS_MERCHANT_FAIL]: MerchantFail,
  [names.ROUTE_ABOUT_MERCHANT]: withGraphQLClient(AboutMerchant),
  [names.ROUTE_REWARDS_MERCHANT_TNC]: withGraphQLClient(MerchantTNC),
  [names.ROUTE_REWARDS_MERCHANT_CHILD_TNC]: MerchantChildTNC,
})
