import {
  ROUTE_CASA_LOGIN_EMAIL_OTP,
  ROUTE_CASA_LOGIN_OTP,
  ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION,
  ROUTE_CASA_ONBOARDING_ADD_MULTIPLE_SOW_SCREEN,
  ROUTE_CASA_ONBOARDING_BOOKING_APPOINTMENT,
  ROUTE_CASA_ONBOARDING_BUSINESS_DETAILS,
  ROUTE_CASA_ONBOARDING_CAROUSAL,
  ROUTE_CASA_ONBOARDING_CONTACT_INFO,
  ROUTE_CASA_ONBOARDING_CREATE_PASSWORD,
  ROUTE_CASA_ONBOARDING_CREATE_USERNAME,
  ROUTE_CASA_ONBOARDING_DEBIT_CARD,
  ROUTE_CASA_ONBOARDING_DELIVERY_DETAILS,
  ROUTE_CASA_ONBOARDING_EARLY_BIRD_CASHBACK,
  ROUTE_CASA_ONBOARDING_EID_EDIT,
  ROUTE_CASA_ONBOARDING_EID_VERIFICATION,
  ROUTE_CASA_ONBOARDING_EMPLOYMENT_DETAILS,
  ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO,
  ROUTE_CASA_ONBOARDING_ERROR,
  ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX,
  ROUTE_CASA_ONBOARDING_FATCA_DECLARATION,
  ROUTE_CASA_ONBOARDING_FIND_LANDMARK,
  ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE,
  ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE_PP,
  ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE,
  ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE_LIST,
  ROUTE_CASA_ONBOARDING_MONTHLY_OTHER_INCOME,
  ROUTE_CASA_ONBOARDING_NET_WEALTH_FORM,
  ROUTE_CASA_ONBOARDING_NET_WEALTH_LIST,
  ROUTE_CASA_ONBOARDING_NO_EMPLOYMENT_DETAILS,
  ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION,
  ROUTE_CASA_ONBOARDING_SELECTION_API,
  ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH,
  ROUTE_CASA_ONBOARDING_SOW_ASSEST_DETAILS,
  ROUTE_CASA_ONBOARDING_SOW_BS_INFO_FORM,
  ROUTE_CASA_ONBOARDING_SOW_DECLARE_NET_INFO,
  ROUTE_CASA_ONBOARDING_SOW_OT_INFO_FORM,
  ROUTE_CASA_ONBOARDING_SOW_RS_INFO_FORM,
  ROUTE_CASA_ONBOARDING_SOW_RS_PROPERTY_LIST,
  ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE,
  ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY,
  ROUTE_CASA_ONBOARDING_SUCCESS,
  ROUTE_CASA_ONBOARDING_TAX_RESIDENT,
  ROUTE_CASA_ONBOARDING_TAX_RESIDENT_LIST,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withinApplication } from './application'
import BookAppointmentScreen from './appointment/BookAppointmentScreen'
import CarousalScreen from './carousal/CarousalScreen'
import ContactInfoScreen from './contact/ContactInfoScreen'
import { EmailOtpScreen, MobileOtpScreen } from './contact/otpScreens'
import CasaOnboardingSuccessScreen from './credentials/CasaOnboardingSuccessScreen'
import { CasaCreatePasswordScreen, CasaCreateUsernameScreen } from './credentials/credentialScreens'
import DeliveryDetailsScreen from './delivery/DeliveryDetailsScreen'
import FindLandmarkScreen from './delivery/FindLandmarkScreen'
import BusinessDetailsScreen from './employment/BusinessDetailsScreen'
import EmploymentDetailsScreen from './employment/EmploymentDetailsScreen'
import EmploymentNotSupportedScreen from './employment/EmploymentNotSupportedScreen'
import EmploymentTypeScreen from './employment/EmploymentTypeScreen'
import MonthlyIncomeDetailsScreen from './employment/MonthlyIncomeDetailsScreen'
import CasaOnboardingErrorScreen from './errors/CasaOnboardingErrorScreen'
import EidEditScreen from './identity/EidEditScreen'
import EidVerificationScreen from './identity/EidVerificationScreen'
import { ImageCaptureScreen, PassportCaptureScreen } from './identity/captureScreens'
import { SearchTextSelectionScreen, SelectCountryScreen, SelectionTypeScreen } from './lists/listScreens'
import AccountSelectionScreen from './product/AccountSelectionScreen'
import DebitCardScreen from './product/DebitCardScreen'
import ProductSelectionScreen from './product/ProductSelectionScreen'
import { CasaEarlyBirdCashbackScreen } from './product/ozaBenefits'
import { accountOpeningRoutes } from './routes'
import FatcaDeclarationScreen from './tax/FatcaDeclarationScreen'
import TaxDetailsScreen from './tax/TaxDetailsScreen'
import { InwardRemittanceCountryScreen, InwardRemittanceListScreen } from './tax/inwardRemittanceScreens'
import { TaxResidentListScreen, TaxResidentScreen } from './tax/taxResidentScreens'
import SourceOfWealthScreen from './wealth/SourceOfWealthScreen'
import {
  AssetDetailsScreen,
  DeclareValueScreen,
  HoldingFormScreen,
  OtherSourceFormScreen,
  PropertyFormScreen,
} from './wealth/formScreens'
import { PropertyListScreen, WealthItemsScreen } from './wealth/itemsScreens'
import { NetWealthFormScreen, NetWealthListScreen } from './wealth/netWealthScreens'
import './texts'

export default stack(
  accountOpeningRoutes,
  withinApplication({
    [ROUTE_CASA_ONBOARDING_CAROUSAL]: CarousalScreen,
    [ROUTE_CASA_ONBOARDING_CONTACT_INFO]: ContactInfoScreen,
    [ROUTE_CASA_LOGIN_OTP]: MobileOtpScreen,
    [ROUTE_CASA_LOGIN_EMAIL_OTP]: EmailOtpScreen,
    [ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO]: EmploymentTypeScreen,
    [ROUTE_CASA_ONBOARDING_EMPLOYMENT_DETAILS]: EmploymentDetailsScreen,
    [ROUTE_CASA_ONBOARDING_MONTHLY_OTHER_INCOME]: MonthlyIncomeDetailsScreen,
    [ROUTE_CASA_ONBOARDING_BUSINESS_DETAILS]: BusinessDetailsScreen,
    [ROUTE_CASA_ONBOARDING_NO_EMPLOYMENT_DETAILS]: EmploymentNotSupportedScreen,
    [ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION]: ProductSelectionScreen,
    [ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION]: AccountSelectionScreen,
    [ROUTE_CASA_ONBOARDING_EARLY_BIRD_CASHBACK]: CasaEarlyBirdCashbackScreen,
    [ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE]: ImageCaptureScreen,
    [ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE_PP]: PassportCaptureScreen,
    [ROUTE_CASA_ONBOARDING_EID_VERIFICATION]: EidVerificationScreen,
    [ROUTE_CASA_ONBOARDING_EID_EDIT]: EidEditScreen,
    [ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH]: SourceOfWealthScreen,
    [ROUTE_CASA_ONBOARDING_ADD_MULTIPLE_SOW_SCREEN]: WealthItemsScreen,
    [ROUTE_CASA_ONBOARDING_SOW_RS_PROPERTY_LIST]: PropertyListScreen,
    [ROUTE_CASA_ONBOARDING_SOW_DECLARE_NET_INFO]: DeclareValueScreen,
    [ROUTE_CASA_ONBOARDING_SOW_RS_INFO_FORM]: PropertyFormScreen,
    [ROUTE_CASA_ONBOARDING_SOW_BS_INFO_FORM]: HoldingFormScreen,
    [ROUTE_CASA_ONBOARDING_SOW_OT_INFO_FORM]: OtherSourceFormScreen,
    [ROUTE_CASA_ONBOARDING_SOW_ASSEST_DETAILS]: AssetDetailsScreen,
    [ROUTE_CASA_ONBOARDING_NET_WEALTH_LIST]: NetWealthListScreen,
    [ROUTE_CASA_ONBOARDING_NET_WEALTH_FORM]: NetWealthFormScreen,
    [ROUTE_CASA_ONBOARDING_DEBIT_CARD]: DebitCardScreen,
    [ROUTE_CASA_ONBOARDING_FATCA_DECLARATION]: FatcaDeclarationScreen,
    [ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX]: TaxDetailsScreen,
    [ROUTE_CASA_ONBOARDING_TAX_RESIDENT]: TaxResidentScreen,
    [ROUTE_CASA_ONBOARDING_TAX_RESIDENT_LIST]: TaxResidentListScreen,
    [ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE]: InwardRemittanceCountryScreen,
    [ROUTE_CASA_ONBOARDING_INWARD_REMITTANCE_LIST]: InwardRemittanceListScreen,
    [ROUTE_CASA_ONBOARDING_DELIVERY_DETAILS]: DeliveryDetailsScreen,
    [ROUTE_CASA_ONBOARDING_FIND_LANDMARK]: FindLandmarkScreen,
    [ROUTE_CASA_ONBOARDING_BOOKING_APPOINTMENT]: BookAppointmentScreen,
    [ROUTE_CASA_ONBOARDING_CREATE_USERNAME]: CasaCreateUsernameScreen,
    [ROUTE_CASA_ONBOARDING_CREATE_PASSWORD]: CasaCreatePasswordScreen,
    [ROUTE_CASA_ONBOARDING_SUCCESS]: CasaOnboardingSuccessScreen,
    [ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE]: SelectionTypeScreen,
    [ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY]: SelectCountryScreen,
    [ROUTE_CASA_ONBOARDING_SELECTION_API]: SearchTextSelectionScreen,
    [ROUTE_CASA_ONBOARDING_ERROR]: CasaOnboardingErrorScreen,
  }),
)
