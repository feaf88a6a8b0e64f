import { BasketIcon, ChartIcon, WalletIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_DEBIT_CARD,
  ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_INTEREST_RATE_TABLE,
} from '@/core/navigation/routeNames'
import { type Benefit, ProductLanding } from '../components/ProductLanding'

const KavoSavingsAccountBenefits: Benefit[] = [
  [BasketIcon, 'benefits.benefit1'],
  [WalletIcon, 'benefits.benefit2'],
  [ChartIcon, 'benefits.benefit3', { desc: 'benefits.benefit3Desc' }],
]

const KavoSavingsLanding = () => (
  <ProductLanding
    texts="codes.casa.products.kavoSavingsAccount.kavoLandingPage"
    subtitle="subTitle"
    button="nextButton"
    benefits={KavoSavingsAccountBenefits}
    rates={ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_INTEREST_RATE_TABLE}
    next={ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_DEBIT_CARD}
  />
)

export default KavoSavingsLanding
