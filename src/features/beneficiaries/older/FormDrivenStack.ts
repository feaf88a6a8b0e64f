/*
 * Ties the routes of the form-driven way to add a beneficiary to the screens that draw them, from
 * the IBAN and country to the success page. The two texts modules are imported only for their side
 * effects, so nothing here refers to them by name.
 */
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../texts'
import { formDrivenBeneficiaryRoutes } from './routes'
import AccountDetailsForm from './screens/AccountDetailsForm'
import AddUpdateMoneyTransferBeneficiaryScreen from './screens/AddUpdateMoneyTransferBeneficiaryScreen'
import InternationalBeneficiaryAddDetails from './screens/InternationalBeneficiaryAddDetails'
import BankDetailsFieldsForm from './screens/BankDetailsFieldsForm'
import ConfirmBankDetailsScreen from './screens/ConfirmBankDetailsScreen'
import EnterIbanScreen from './screens/EnterIbanScreen'
import InternationalBeneficiaryCountryList from './screens/InternationalBeneficiaryCountryList'
import MoneyTransferBeneficiarySuccessScreen from './screens/MoneyTransferBeneficiarySuccessScreen'
import './texts'

/**
 * Names of routes and screens don't pair up as they sound: ROUTE_CONFIRM_BANK_DETAILS opens
 * BankDetailsFieldsForm, while ConfirmBankDetailsScreen belongs to
 * ROUTE_MONEY_TRANSFER_IBAN_DETAILS_SCREEN.
 */
export default stack(formDrivenBeneficiaryRoutes, {
  [names.ROUTE_MONEY_TRANSFER_ENTER_IBAN_SCREEN]: EnterIbanScreen,
  [names.ROUTE_MONEY_TRANSFER_IBAN_DETAILS_SCREEN]: ConfirmBankDetailsScreen,
  [names.ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN]: AddUpdateMoneyTransferBeneficiaryScreen,
  [names.ROUTE_INTERNATIONALBENEFICIARY_COUNTRYLIST]: InternationalBeneficiaryCountryList,
  [names.ROUTE_INTERNATIONALBENEFICIARY_ADDDETAILS]: InternationalBeneficiaryAddDetails,
  [names.ROUTE_CONFIRM_BANK_DETAILS]: BankDetailsFieldsForm,
  [names.ROUTE_ADD_ACCOUNT_DETAILS]: AccountDetailsForm,
  [names.ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS]: MoneyTransferBeneficiarySuccessScreen,
})
