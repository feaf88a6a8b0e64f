import { GlobeIcon, SwapIcon, WalletIcon } from '@/core/components/icons/drawings'
import { ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_CHOOSE_CURRENCY } from '@/core/navigation/routeNames'
import { type Benefit, ProductLanding } from '../components/ProductLanding'

const FcaBenefits: Benefit[] = [GlobeIcon, SwapIcon, WalletIcon].map((icon, at) => [
  icon,
  `benefitList.foreignCurrencyBenefit${at + 1}`,
])

const FcaLandingScreen = () => (
  <ProductLanding
    texts="codes.casa.products.foreignCurrencyAccount.screen1"
    title="foreignCurrencyTitle"
    subtitle="foreignCurrencySubTitle"
    button="foreignCurrencyButtonTitle"
    benefits={FcaBenefits}
    next={ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_CHOOSE_CURRENCY}
  />
)

export default FcaLandingScreen
