import { ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_SUCCESS } from '@/core/navigation/routeNames'
import { ChooseCurrency } from '../components/ChooseCurrency'
import {
  ForeignCurrenciesList,
  getForeignCurrencyAccounstsList,
  getForeignCurrencyAccounstsListForIslamic,
} from '../holdings'
import { createFcaAccount } from '../state'

const FcaChooseCurrencyScreen = () => (
  <ChooseCurrency
    texts="codes.casa.products.foreignCurrencyAccount.screen2"
    currencies={ForeignCurrenciesList}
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
