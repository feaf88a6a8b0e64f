import { translate } from '@/core/i18n/texts'
import { ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC, ROUTE_ORVANA_TO_VOUCHER_TNC } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { PartnerTerms } from '../../shared/terms'

const VoucherTNC = ({ navigation, route: { params } }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_TNC>) => (
  <PartnerTerms
    title={translate('productRewards.voucherRedeem.tnc.tncLabel')}
    tncType={params.voucherTermsCmsKey}
    childrenCmsId={params.childrenCmsId}
    onOpen={(voucherChildCMSKey) => navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC, { voucherChildCMSKey })}
  />
)

export default VoucherTNC
