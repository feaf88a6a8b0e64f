/*
 * Renders the merchant's terms together with a list of child terms. Opening a child passes its CMS
 * key to the child terms screen, which loads the document by that key.
 */
import { translate } from '@/core/i18n/texts'
import { ROUTE_REWARDS_MERCHANT_CHILD_TNC, ROUTE_REWARDS_MERCHANT_TNC } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { PartnerTerms } from '../../shared/terms'

const MerchantTNC = ({ navigation, route: { params } }: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_TNC>) => (
  <PartnerTerms
    title={translate('productRewards.merchantRedeem.tnc.tncLabel')}
    tncType={params.merchantTermsCMSKey}
    childrenCmsId={params.childrenCmsId}
    onOpen={(merchantChildCMSKey) => navigation.navigate(ROUTE_REWARDS_MERCHANT_CHILD_TNC, { merchantChildCMSKey })}
  />
)

export default MerchantTNC
