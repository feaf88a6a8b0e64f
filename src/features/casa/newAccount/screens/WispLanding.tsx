import { RepeatIcon, TargetIcon, WalletIcon } from '@/core/components/icons/drawings'
import { ROUTE_CASA_OPEN_WISP_SAVER_NAME_YOUR_DREAM } from '@/core/navigation/routeNames'
import { type Benefit, ProductLanding } from '../components/ProductLanding'

const WispSaverBenefits: Benefit[] = [
  [TargetIcon, 'benefit1'],
  [RepeatIcon, 'benefit2'],
  [WalletIcon, 'benefit3'],
]

const WispLanding = () => (
  <ProductLanding
    texts="codes.casa.products.wispSaverAccount.screen1"
    benefits={WispSaverBenefits}
    next={ROUTE_CASA_OPEN_WISP_SAVER_NAME_YOUR_DREAM}
  />
)

export default WispLanding
