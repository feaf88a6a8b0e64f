import { ROUTE_CASA_TAMSA_SAVER_SUCCESS } from '@/core/navigation/routeNames'
import { ChooseCurrency } from '../components/ChooseCurrency'
import { tamsaSaversOf } from '../holdings'
import { createTamsaSaverAccount } from '../state'

const TamsaSaverChooseTheCurrency = () => (
  <ChooseCurrency
    texts="codes.casa.products.tamsaSaverAccount.screen2"
    currencies={{
      AED: 'codes.casa.products.tamsaSaverAccount.screen2.currenices.uae',
      USD: 'codes.casa.products.tamsaSaverAccount.screen2.currenices.usd',
    }}
    heldOf={tamsaSaversOf}
    keyFacts="KEY_FACTS_TAMSA_SAVER_URL"
    order={createTamsaSaverAccount}
    success={ROUTE_CASA_TAMSA_SAVER_SUCCESS}
  />
)

export default TamsaSaverChooseTheCurrency
