import {
  ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_INTEREST_TABLE,
  ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_SUCCESS,
} from '@/core/navigation/routeNames'
import { RenderDepositTAndC } from '../../shared/termsLinks'
import { OpeningLanding, ratesFirst } from '../components/ProductLanding'
import { createVantaMultiplierAccount } from '../state'

const VantaMultiplierLanding = () => (
  <OpeningLanding
    texts="codes.casa.products.vantaMultiplierAccount.screen1"
    benefits={ratesFirst}
    rates={ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_INTEREST_TABLE}
    keyFacts="KEY_FACTS_VANTA_MULTIPLIER_URL"
    terms={RenderDepositTAndC}
    order={createVantaMultiplierAccount}
    success={ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_SUCCESS}
  />
)

export default VantaMultiplierLanding
