import {
  ROUTE_ADD_ACCOUNT_DETAILS,
  ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN,
  ROUTE_CONFIRM_BANK_DETAILS,
  ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS,
  ROUTE_INTERNATIONALBENEFICIARY_COUNTRYLIST,
  ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS,
  ROUTE_MONEY_TRANSFER_ENTER_IBAN_SCREEN,
  ROUTE_MONEY_TRANSFER_IBAN_DETAILS_SCREEN,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { formDrivenBeneficiaryRoutes } from './routes'
import AccountDetailsForm from './screens/AccountDetailsForm'
import AddUpdateMoneyTransferBeneficiaryScreen from './screens/AddUpdateMoneyTransferBeneficiaryScreen'
import { BankCodesScreen, BankDetailsFieldsForm, InternationalBeneficiaryCountryList } from './screens/bankScreens'
import { ConfirmBankDetailsScreen, EnterIbanScreen } from './screens/ibanScreens'
import MoneyTransferBeneficiarySuccessScreen from './screens/MoneyTransferBeneficiarySuccessScreen'
import '../texts'
import './texts'

export default stack(formDrivenBeneficiaryRoutes, {
  [ROUTE_MONEY_TRANSFER_ENTER_IBAN_SCREEN]: EnterIbanScreen,
  [ROUTE_MONEY_TRANSFER_IBAN_DETAILS_SCREEN]: ConfirmBankDetailsScreen,
  [ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN]: AddUpdateMoneyTransferBeneficiaryScreen,
  [ROUTE_INTERNATIONALBENEFICIARY_COUNTRYLIST]: InternationalBeneficiaryCountryList,
  [ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS]: BankCodesScreen,
  [ROUTE_CONFIRM_BANK_DETAILS]: BankDetailsFieldsForm,
  [ROUTE_ADD_ACCOUNT_DETAILS]: AccountDetailsForm,
  [ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS]: MoneyTransferBeneficiarySuccessScreen,
})
