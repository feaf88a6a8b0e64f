import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../texts'
import { branchFinderRoutes } from './routes'
import BankDataSearchScreen from './screens/BankDataSearchScreen'
import CountryBankListScreen from './screens/CountryBankListScreen'
import FindYourBranch from './screens/FindYourBranch'
import InternationalBeneficiaryCurrencyList from './screens/InternationalBeneficiaryCurrencyList'

export default stack(branchFinderRoutes, {
  [names.ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM]: FindYourBranch,
  [names.ROUTE_BANK_DATA_SEARCH_LIST]: BankDataSearchScreen,
  [names.ROUTE_BANK_DATA_SEARCH_STATE]: BankDataSearchScreen,
  [names.ROUTE_BANK_DATA_SEARCH_CITY]: BankDataSearchScreen,
  [names.ROUTE_BANK_DATA_SEARCH_BRANCH]: BankDataSearchScreen,
  [names.ROUTE_COUNTRY_BANK_LIST]: CountryBankListScreen,
  [names.ROUTE_INTERNATIONALBENEFICIARY_CURRENCYLIST]: InternationalBeneficiaryCurrencyList,
})
