import { ChartIcon, GlobeIcon, WalletIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_CASA_TAMSA_SAVER_ACCOUNT_INTEREST_TABLE,
  ROUTE_CASA_TAMSA_SAVER_CHOOSE_CURRENCY,
} from '@/core/navigation/routeNames'
import { useSegment } from '../../shared/segment'
import { type Benefit, ProductLanding } from '../components/ProductLanding'

const TamsaSaverBenifits = (islamic: '' | 'Islamic'): Benefit[] => [
  [GlobeIcon, 'benefit1'],
  [ChartIcon, `benefit2${islamic}`, { desc: 'benefit2Desc' }],
  [WalletIcon, 'benefit3'],
]

export default function TamsaSaverLanding() {
  const islamic = useSegment().isIslamic ? 'Islamic' : ''
  return (
    <ProductLanding
      texts="codes.casa.products.tamsaSaverAccount.screen1"
      subtitle={`subtitle${islamic}`}
      benefits={TamsaSaverBenifits(islamic)}
      rates={ROUTE_CASA_TAMSA_SAVER_ACCOUNT_INTEREST_TABLE}
      hasNotice
      next={ROUTE_CASA_TAMSA_SAVER_CHOOSE_CURRENCY}
    />
  )
}
