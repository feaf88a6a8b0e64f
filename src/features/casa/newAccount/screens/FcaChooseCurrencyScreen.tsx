import { ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_SUCCESS } from '@/core/navigation/routeNames'
import '../../shared/texts'
import { ChooseCurrency } from '../components/ChooseCurrency'
import {
  ForeignCurrenciesList,
  getForeignCurrencyAccounstsList,
  getForeignCurrencyAccounstsListForIslamic,
} from '../holdings'
import { createFcaAccount } from '../state'
import '../texts'

const FcaChooseCurrencyScreen = () => (
  <ChooseCurrency
    product="foreignCurrencyAccount"
    currencies={ForeignCurrenciesList}
    names="currenices"
    heldOf={(accounts) => [
      ...getForeignCurrencyAccounstsList(accounts),
      ...getForeignCurrencyAccounstsListForIslamic(accounts),
    ]}
    keyFacts="KEY_FACTS_FOREIGN_CURRENCY_URL"
    order={createFcaAccount}
    success={ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_SUCCESS}
  />
)

export default FcaChooseCurrencyScreen
