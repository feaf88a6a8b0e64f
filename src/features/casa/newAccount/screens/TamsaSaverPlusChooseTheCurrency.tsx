import { ROUTE_CASA_TAMSA_SAVER_PLUS_SUCCESS } from '@/core/navigation/routeNames'
import { ChooseCurrency } from '../components/ChooseCurrency'
import { tamsaSaverPlusOf } from '../holdings'
import { createTamsaSaverPlusAccount } from '../state'

const TamsaSaverPlusChooseTheCurrency = () => (
  <ChooseCurrency
    texts="codes.casa.products.tamsaSaverPlusAccount.screen2"
    currencies={{
      AED: 'codes.casa.products.tamsaSaverPlusAccount.screen2.currenices.uae',
      USD: 'codes.casa.products.tamsaSaverPlusAccount.screen2.currenices.usd',
      GBP: 'codes.casa.products.tamsaSaverPlusAccount.screen2.currenices.gpb',
    }}
    heldOf={tamsaSaverPlusOf}
    keyFacts="KEY_FACTS_TAMSA_SAVER_PLUS_URL"
    order={createTamsaSaverPlusAccount}
    success={ROUTE_CASA_TAMSA_SAVER_PLUS_SUCCESS}
  />
)

export default TamsaSaverPlusChooseTheCurrency
