import { translate } from '@/core/i18n/texts'
import { TermsPage } from '../terms'

export default function PointsTNC() {
  return <TermsPage title={translate('productRewards.orvanaTnc.pageTitle')} tncType="cards-skywards-point" />
}
