import {
  ROUTE_CASA_SOLEN_BOUNS_INTEREST_RATE_TABLE,
  ROUTE_CASA_SOLEN_BOUNS_SUCCESS,
} from '@/core/navigation/routeNames'
import { RenderDepositTAndC } from '../../shared/termsLinks'
import { OpeningLanding, ratesFirst } from '../components/ProductLanding'
import { createSolenBounsAccount } from '../state'

const SolenBounsLanding = () => (
  <OpeningLanding
    texts="codes.casa.products.solenBounsAccount.screen1"
    benefits={ratesFirst}
    rates={ROUTE_CASA_SOLEN_BOUNS_INTEREST_RATE_TABLE}
    keyFacts="KEY_FACTS_SOLEN_BONUS_SAVER_URL"
    terms={RenderDepositTAndC}
    order={createSolenBounsAccount}
    success={ROUTE_CASA_SOLEN_BOUNS_SUCCESS}
  />
)

export default SolenBounsLanding
