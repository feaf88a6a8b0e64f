import {
  ROUTE_CASA_PRODUCTS_BRIO_SAVER_INTEREST_RATE_TABLE,
  ROUTE_CASA_PRODUCTS_SET_BRIO_SAVER_AMOUNT,
} from '@/core/navigation/routeNames'
import { ProductLanding, ratesFirst } from '../components/ProductLanding'

const BrioSaverIntroScreen = () => (
  <ProductLanding
    texts="codes.casa.products.brioSaverAccount.screen1"
    benefits={ratesFirst}
    rates={ROUTE_CASA_PRODUCTS_BRIO_SAVER_INTEREST_RATE_TABLE}
    next={ROUTE_CASA_PRODUCTS_SET_BRIO_SAVER_AMOUNT}
  />
)

export default BrioSaverIntroScreen
