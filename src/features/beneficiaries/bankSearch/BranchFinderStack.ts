import {
  ROUTE_BANK_DATA_SEARCH_BRANCH,
  ROUTE_BANK_DATA_SEARCH_CITY,
  ROUTE_BANK_DATA_SEARCH_LIST,
  ROUTE_BANK_DATA_SEARCH_STATE,
  ROUTE_COUNTRY_BANK_LIST,
  ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM,
  ROUTE_INTERNATIONALBENEFICIARY_CURRENCYLIST,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { branchFinderRoutes } from './routes'
import BankDataSearchScreen from './screens/BankDataSearchScreen'
import FindYourBranch from './screens/FindYourBranch'
import CountryBankListScreen from './screens/CountryBankListScreen'
import InternationalBeneficiaryCurrencyList from './screens/InternationalBeneficiaryCurrencyList'
import '../texts'

export default stack(branchFinderRoutes, {
  [ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM]: FindYourBranch,
  [ROUTE_BANK_DATA_SEARCH_LIST]: BankDataSearchScreen,
  [ROUTE_BANK_DATA_SEARCH_STATE]: BankDataSearchScreen,
  [ROUTE_BANK_DATA_SEARCH_CITY]: BankDataSearchScreen,
  [ROUTE_BANK_DATA_SEARCH_BRANCH]: BankDataSearchScreen,
  [ROUTE_COUNTRY_BANK_LIST]: CountryBankListScreen,
  [ROUTE_INTERNATIONALBENEFICIARY_CURRENCYLIST]: InternationalBeneficiaryCurrencyList,
})
