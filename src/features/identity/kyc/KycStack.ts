import './texts'
import '@/core/journey/texts'
import '../shared/texts'
import '@/features/applicant/texts'
import {
  ROUTE_HIGH_RISK_BUSINESS,
  ROUTE_KYC_ADDRESS_PAGE,
  ROUTE_KYC_CRS,
  ROUTE_KYC_EDIT_EIDA,
  ROUTE_KYC_EDIT_EMPLOYMENT,
  ROUTE_KYC_EDIT_PASSPORT,
  ROUTE_KYC_EDIT_SPONSOR_EID,
  ROUTE_KYC_EDIT_SPONSOR_VISA,
  ROUTE_KYC_EDIT_VISA,
  ROUTE_KYC_EID_OCR_REVIEW,
  ROUTE_KYC_EID_UPLOAD,
  ROUTE_KYC_EMPLOYMENT_SALARY,
  ROUTE_KYC_INPUT_COMPANY,
  ROUTE_KYC_NO_EMPLOYMENT,
  ROUTE_KYC_NO_EMPLOYMENT_INCOME,
  ROUTE_KYC_PASSPORT_OCR_REVIEW,
  ROUTE_KYC_PASSPORT_UPLOAD,
  ROUTE_KYC_PROFILE,
  ROUTE_KYC_SALARIED,
  ROUTE_KYC_SELF_EMPLOYED,
  ROUTE_KYC_SELF_EMPLOYED_INCOME,
  ROUTE_KYC_SPONSOR_EID_OCR_REVIEW,
  ROUTE_KYC_SPONSOR_EID_UPLOAD,
  ROUTE_KYC_SPONSOR_EMPLOYMENT,
  ROUTE_KYC_SPONSOR_UPLOAD,
  ROUTE_KYC_SPONSOR_VISA_OCR_REVIEW,
  ROUTE_KYC_SUCCESS,
  ROUTE_KYC_SUMMARY_PAGE,
  ROUTE_KYC_UNKNOWN_EMPLOYMENT,
  ROUTE_KYC_VISA_OCR_REVIEW,
  ROUTE_KYC_VISA_UPLOAD,
  ROUTE_RESIDENCY_STATUS,
  ROUTE_SOW_ASSEST_DETAILS,
  ROUTE_SOW_COMBINED_BREAKUP,
  ROUTE_SOW_DECLARE_NET_INFO,
  ROUTE_SOW_NET_WEALTH_FORM,
  ROUTE_SOW_NET_WEALTH_LIST,
  ROUTE_SOW_NET_WEALTH_UPLOAD_DOCUMENT,
  ROUTE_SOW_RS_INFO_FORM,
  ROUTE_SOW_SELECT_COUNTRY,
  ROUTE_SOW_SELECTION_TYPE,
  ROUTE_SOW_SOURCE_OF_WEALTH,
  ROUTE_SPONSOR_HIGH_RISK_BUSINESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import OnboardingCommonListScreen from '../shared/screens/OnboardingCommonListScreen'
import OnboardingSelectCountryScreen from '../shared/screens/OnboardingSelectCountryScreen'
import { kycRoutes } from './routes'
import AddressProofUpload from './screens/AddressProofUpload'
import AskCompany from './screens/AskCompany'
import CrsInKycJourney from './screens/CrsInKycJourney'
import EditEmployment from './screens/EditEmployment'
import EditKycOcrData from './screens/EditKycOcrData'
import EmploymentIncome from './screens/EmploymentIncome'
import HighRiskBusiness from './screens/HighRiskBusiness'
import KycProfile from './screens/KycProfile'
import KycSuccess from './screens/KycSuccess'
import KycSummary from './screens/KycSummary'
import NoEmployment from './screens/NoEmployment'
import NoEmploymentIncome from './screens/NoEmploymentIncome'
import ResidencyStatus from './screens/ResidencyStatus'
import ReviewOcr from './screens/ReviewOcr'
import SalariedOrSelfEmployed from './screens/SalariedOrSelfEmployed'
import SelfEmploymentIncome from './screens/SelfEmploymentIncome'
import SponsorEmployment from './screens/SponsorEmployment'
import SponsorHighRiskBusiness from './screens/SponsorHighRiskBusiness'
import UnknownEmployment from './screens/UnknownEmployment'
import UploadKycId from './screens/UploadKycId'
import SowAssetDetailsScreen from './wealth/screens/SowAssetDetailsScreen'
import SowBreakupScreen from './wealth/screens/SowBreakupScreen'
import SowDeclareValueScreen from './wealth/screens/SowDeclareValueScreen'
import SowDocumentUploadScreen from './wealth/screens/SowDocumentUploadScreen'
import SowNetWealthFormScreen from './wealth/screens/SowNetWealthFormScreen'
import SowNetWealthListScreen from './wealth/screens/SowNetWealthListScreen'
import SowPropertyInfoFormScreen from './wealth/screens/SowPropertyInfoFormScreen'
import SowSourceOfWealthScreen from './wealth/screens/SowSourceOfWealthScreen'

export default stack(kycRoutes, {
  [ROUTE_KYC_PROFILE]: KycProfile,
  [ROUTE_KYC_SALARIED]: SalariedOrSelfEmployed,
  [ROUTE_KYC_SELF_EMPLOYED]: SalariedOrSelfEmployed,
  [ROUTE_KYC_NO_EMPLOYMENT]: NoEmployment,
  [ROUTE_KYC_UNKNOWN_EMPLOYMENT]: UnknownEmployment,
  [ROUTE_KYC_EDIT_EMPLOYMENT]: EditEmployment,
  [ROUTE_KYC_INPUT_COMPANY]: AskCompany,
  [ROUTE_KYC_EMPLOYMENT_SALARY]: EmploymentIncome,
  [ROUTE_KYC_SELF_EMPLOYED_INCOME]: SelfEmploymentIncome,
  [ROUTE_KYC_NO_EMPLOYMENT_INCOME]: NoEmploymentIncome,
  [ROUTE_HIGH_RISK_BUSINESS]: HighRiskBusiness,
  [ROUTE_SOW_SOURCE_OF_WEALTH]: SowSourceOfWealthScreen,
  [ROUTE_SOW_DECLARE_NET_INFO]: SowDeclareValueScreen,
  [ROUTE_SOW_COMBINED_BREAKUP]: SowBreakupScreen,
  [ROUTE_SOW_RS_INFO_FORM]: SowPropertyInfoFormScreen,
  [ROUTE_SOW_ASSEST_DETAILS]: SowAssetDetailsScreen,
  [ROUTE_SOW_NET_WEALTH_LIST]: SowNetWealthListScreen,
  [ROUTE_SOW_NET_WEALTH_FORM]: SowNetWealthFormScreen,
  [ROUTE_SOW_NET_WEALTH_UPLOAD_DOCUMENT]: SowDocumentUploadScreen,
  [ROUTE_SOW_SELECTION_TYPE]: OnboardingCommonListScreen,
  [ROUTE_SOW_SELECT_COUNTRY]: OnboardingSelectCountryScreen,
  [ROUTE_KYC_CRS]: CrsInKycJourney,
  [ROUTE_RESIDENCY_STATUS]: ResidencyStatus,
  [ROUTE_KYC_EID_UPLOAD]: UploadKycId,
  [ROUTE_KYC_VISA_UPLOAD]: UploadKycId,
  [ROUTE_KYC_PASSPORT_UPLOAD]: UploadKycId,
  [ROUTE_KYC_SPONSOR_EID_UPLOAD]: UploadKycId,
  [ROUTE_KYC_SPONSOR_UPLOAD]: UploadKycId,
  [ROUTE_KYC_EID_OCR_REVIEW]: ReviewOcr,
  [ROUTE_KYC_VISA_OCR_REVIEW]: ReviewOcr,
  [ROUTE_KYC_PASSPORT_OCR_REVIEW]: ReviewOcr,
  [ROUTE_KYC_SPONSOR_EID_OCR_REVIEW]: ReviewOcr,
  [ROUTE_KYC_SPONSOR_VISA_OCR_REVIEW]: ReviewOcr,
  [ROUTE_KYC_EDIT_EIDA]: EditKycOcrData,
  [ROUTE_KYC_EDIT_VISA]: EditKycOcrData,
  [ROUTE_KYC_EDIT_PASSPORT]: EditKycOcrData,
  [ROUTE_KYC_EDIT_SPONSOR_EID]: EditKycOcrData,
  [ROUTE_KYC_EDIT_SPONSOR_VISA]: EditKycOcrData,
  [ROUTE_KYC_SPONSOR_EMPLOYMENT]: SponsorEmployment,
  [ROUTE_SPONSOR_HIGH_RISK_BUSINESS]: SponsorHighRiskBusiness,
  [ROUTE_KYC_ADDRESS_PAGE]: AddressProofUpload,
  [ROUTE_KYC_SUMMARY_PAGE]: KycSummary,
  [ROUTE_KYC_SUCCESS]: KycSuccess,
})
