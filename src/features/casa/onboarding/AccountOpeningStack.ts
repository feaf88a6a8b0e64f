/*
 * Ties the route names of account opening to the screens that show them, and exports what `stack`
 * makes of that table together with `accountOpeningRoutes`. Other pages move about by route
 * constant and don't import each other's components, so this table is where a constant gets its
 * component. The carousel page, for instance, navigates to `ROUTE_CASA_ONBOARDING_CONTACT_INFO`,
 * and the entry here makes that `ContactInfoScreen`. The two `texts` modules are imported for
 * their side effects alone: nothing below refers to them, so tidying them away as unused would
 * also drop whatever they do when loaded.
 */
import '@/features/access/registration/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import BookAppointmentScreen from './appointment/screens/BookAppointmentScreen'
import CarousalScreen from './carousal/screens/CarousalScreen'
import CasaLoginEmailOtpScreen from './contact/screens/CasaLoginEmailOtpScreen'
import CasaLoginOtpScreen from './contact/screens/CasaLoginOtpScreen'
import ContactInfoScreen from './contact/screens/ContactInfoScreen'
import CasaCreatePasswordScreen from './credentials/screens/CasaCreatePasswordScreen'
import CasaCreateUsernameScreen from './credentials/screens/CasaCreateUsernameScreen'
import CasaOnboardingSuccessScreen from './credentials/screens/CasaOnboardingSuccessScreen'
import DeliveryDetailsScreen from './delivery/screens/DeliveryDetailsScreen'
import FindLandmarkScreen from './delivery/screens/FindLandmarkScreen'
import BusinessDetailsScreen from './employment/screens/BusinessDetailsScreen'
import EmploymentDetailsScreen from './employment/screens/EmploymentDetailsScreen'
import EmploymentNotSupportedScreen from './employment/screens/EmploymentNotSupportedScreen'
import EmploymentTypeScreen from './employment/screens/EmploymentTypeScreen'
import MonthlyIncomeDetailsScreen from './employment/screens/MonthlyIncomeDetailsScreen'
import CasaOnboardingErrorScreen from './errors/screens/CasaOnboardingErrorScreen'
import EidEditScreen from './identity/screens/EidEditScreen'
import EidVerificationScreen from './identity/screens/EidVerificationScreen'
import ImageCapturePassportScreen from './identity/screens/ImageCapturePassportScreen'
import ImageCaptureScreen from './identity/screens/ImageCaptureScreen'
import SearchTextSelectionScreen from './lists/screens/SearchTextSelectionScreen'
import SelectCountryScreen from './lists/screens/SelectCountryScreen'
import SelectionTypeScreen from './lists/screens/SelectionTypeScreen'
import AccountSelectionScreen from './product/screens/AccountSelectionScreen'
import CasaEarlyBirdCashbackScreen from './product/screens/CasaEarlyBirdCashbackScreen'
import DebitCardScreen from './product/screens/DebitCardScreen'
import ProductSelectionScreen from './product/screens/ProductSelectionScreen'
import { accountOpeningRoutes } from './routes'
import FatcaDeclarationScreen from './tax/screens/FatcaDeclarationScreen'
import InwardRemittanceCountryScreen from './tax/screens/InwardRemittanceCountryScreen'
import InwardRemittanceListScreen from './tax/screens/InwardRemittanceListScreen'
import TaxDetailsScreen from './tax/screens/TaxDetailsScreen'
import TaxResidentListScreen from './tax/screens/TaxResidentListScreen'
import TaxResidentScreen from './tax/screens/TaxResidentScreen'
import './texts'
import AddMultipleSowScreen from './wealth/screens/AddMultipleSowScreen'
import AssetDetailsScreen from './wealth/screens/AssetDetailsScreen'
import DeclareValueScreen from './wealth/screens/DeclareValueScreen'
import HoldingInfoFormScreen from './wealth/screens/HoldingInfoFormScreen'
import NetWealthFormScreen from './wealth/screens/NetWealthFormScreen'
import NetWealthListScreen from './wealth/screens/NetWealthListScreen'
import OtherInfoFormScreen from './wealth/screens/OtherInfoFormScreen'
import PropertyInfoFormScreen from './wealth/screens/PropertyInfoFormScreen'
import PropertyListScreen from './wealth/screens/PropertyListScreen'
import SourceOfWealthScreen from './wealth/screens/SourceOfWealthScreen'

/**
 * The keys are computed from the constants, so an entry follows the constant's value if that
 * changes. Two constants with the same value would collapse into one entry, and the later one
 * would win. Look a screen up here instead of inferring it from the route name, as the two often
 * differ: `ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO` opens `EmploymentTypeScreen`,
 * `ROUTE_CASA_ONBOARDING_NO_EMPLOYMENT_DETAILS` opens `EmploymentNotSupportedScreen`, and
 * `ROUTE_CASA_ONBOARDING_SOW_BS_INFO_FORM` opens `HoldingInfoFormScreen`. Pages that are reached
 * by replacing or rebuilding the navigation state, such as the email code page and the error page,
 * need their entry here as much as those reached by a plain `navigate`.
 */
export default stack(accountOpeningRoutes, {
  [names.ROUTE_CASA_ONBOARDING_CAROUSAL]: CarousalScreen,
  [names.ROUTE_CASA_ONBOARDING_CONTACT_INFO]: ContactInfoScreen,
  [names.ROUTE_CASA_LOGIN_OTP]: CasaLoginOtpScreen,
  [names.ROUTE_CASA_LOGIN_EMAIL_OTP]: CasaLoginEmailOtpScreen,
  [names.ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO]: EmploymentTypeScreen,
  [names.ROUTE_CASA_ONBOARDING_EMPLOYMENT_DETAILS]: EmploymentDetailsScreen,
  [names.ROUTE_CASA_ONBOARDING_MONTHLY_OTHER_INCOME]: MonthlyIncomeDetailsScreen,
  [names.ROUTE_CASA_ONBOARDING_BUSINESS_DETAILS]: BusinessDetailsScreen,
  [names.ROUTE_CASA_ONBOARDING_NO_EMPLOYMENT_DETAILS]: EmploymentNotSupportedScreen,
  [names.ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION]: ProductSelectionScreen,
  [names.ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION]: AccountSelectionScreen,
  [names.ROUTE_CASA_ONBOARDING_EARLY_BIRD_CASHBACK]: CasaEarlyBirdCashbackScreen,
  [names.ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE]: ImageCaptureScreen,
  [names.ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE_PP]: ImageCapturePassportScreen,
  [names.ROUTE_CASA_ONBOARDING_EID_VERIFICATION]: EidVerificationScreen,
  [names.ROUTE_CASA_ONBOARDING_EID_EDIT]: EidEditScreen,
  [names.ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH]: SourceOfWealthScreen,
  [names.ROUTE_CASA_ONBOARDING_ADD_MULTIPLE_SOW_SCREEN]: AddMultipleSowScreen,
  [names.ROUTE_CASA_ONBOARDING_SOW_RS_PROPERTY_LIST]: PropertyListScreen,
  [names.ROUTE_CASA_ONBOARDING_SOW_DECLARE_NET_INFO]: DeclareValueScreen,
  [names.ROUTE_CASA_ONBOARDING_SOW_RS_INFO_FORM]: PropertyInfoFormScreen,
  [names.ROUTE_CASA_ONBOARDING_SOW_BS_INFO_FORM]: HoldingInfoFormScreen,
  [names.ROUTE_CASA_ONBOARDING_SOW_OT_INFO_FORM]: OtherInfoFormScreen,
  [names.ROUTE_CASA_ONBOARDING_SOW_ASSEST_DETAILS]: AssetDetailsScreen,
  [names.ROUTE_CASA_ONBOARDING_NET_WEALTH_LIST]: NetWealthListScreen,
  [names.ROUTE_CASA_ONBOARDING_NET_WEALTH_FORM]: NetWealthFormScreen,
  [names.ROUTE_CASA_ONBOARDING_DEBIT_CARD]: DebitCardScreen,
  [names.ROUTE_CASA_ONBOARDING_FATCA_DECLARATION]: FatcaDeclarationScreen,
  [names.ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX]: TaxDetailsScreen,
  [names.ROUTE_CASA_ONBOARDING_TAX_RESIDENT]: TaxResidentScreen,
  [names.ROUTE_CASA_ONBOARDING_TAX_RESIDENT_LIST]: TaxResidentListScreen,
  [names.ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE]: InwardRemittanceCountryScreen,
  [names.ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE_LIST]: InwardRemittanceListScreen,
  [names.ROUTE_CASA_ONBOARDING_DELIVERY_DETAILS]: DeliveryDetailsScreen,
  [names.ROUTE_CASA_ONBOARDING_FIND_LANDMARK]: FindLandmarkScreen,
  [names.ROUTE_CASA_ONBOARDING_BOOKING_APPOINTMENT]: BookAppointmentScreen,
  [names.ROUTE_CASA_ONBOARDING_CREATE_USERNAME]: CasaCreateUsernameScreen,
  [names.ROUTE_CASA_ONBOARDING_CREATE_PASSWORD]: CasaCreatePasswordScreen,
  [names.ROUTE_CASA_ONBOARDING_SUCCESS]: CasaOnboardingSuccessScreen,
  [names.ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE]: SelectionTypeScreen,
  [names.ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY]: SelectCountryScreen,
  [names.ROUTE_CASA_ONBOARDING_SELECTION_API]: SearchTextSelectionScreen,
  [names.ROUTE_CASA_ONBOARDING_ERROR]: CasaOnboardingErrorScreen,
})
