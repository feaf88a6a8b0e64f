import { ROUTE_CASA_TAMSA_SAVER_SUCCESS } from '@/core/navigation/routeNames'
import '../../shared/texts'
import { ChooseCurrency } from '../components/ChooseCurrency'
import { tamsaSaversOf } from '../holdings'
import { createTamsaSaverAccount } from '../state'
import '../texts'

const TamsaSaverChooseTheCurrency = () => (
  <ChooseCurrency
    product="tamsaSaverAccount"
    currencies={{ AED: 'uae', USD: 'usd' }}
    heldOf={tamsaSaversOf}
    keyFacts="KEY_FACTS_TAMSA_SAVER_URL"
    order={createTamsaSaverAccount}
    success={ROUTE_CASA_TAMSA_SAVER_SUCCESS}
  />
)

export default TamsaSaverChooseTheCurrency
