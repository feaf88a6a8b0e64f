/*
 * Renders one terms document, picked by the CMS key in the route params, under the same title as
 * the merchant terms that link to it.
 */
import { translate } from '@/core/i18n/texts'
import { ROUTE_REWARDS_MERCHANT_CHILD_TNC } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TermsPage } from '../../shared/terms'

const MerchantChildTNC = ({ route }: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_CHILD_TNC>) => (
  <TermsPage
    title={translate('productRewards.merchantRedeem.tnc.tncLabel')}
    tncType={route.params.merchantChildCMSKey}
  />
)

export default MerchantChildTNC
