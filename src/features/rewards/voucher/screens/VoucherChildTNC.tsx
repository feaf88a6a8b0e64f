import { translate } from '@/core/i18n/texts'
import { ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TermsPage } from '../../shared/terms'

const VoucherChildTNC = ({ route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC>) => (
  <TermsPage title={translate('productRewards.voucherRedeem.tnc.tncLabel')} tncType={route.params.voucherChildCMSKey} />
)

export default VoucherChildTNC
