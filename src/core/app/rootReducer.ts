import { countriesReducer } from '@/core/lists/countries'
import { searchListReducer } from '@/core/lists/searchList'
import { combineReducers } from '@/core/state/combineReducers'
import { paymentSourceViewReducer } from '@/core/state/paymentSource'
import { atmBranchReducer } from '@/features/atmLocator/state'
import { beneficiariesReducer } from '@/features/transfers/state'
import { birthdayReducer } from '@/features/campaigns/birthday/state'
import { ramadanDonationReducer } from '@/features/campaigns/donation/state'
import { dreamCampaignReducer } from '@/features/campaigns/dream/state'
import { footballFeverReducer } from '@/features/campaigns/football/state'
import { creditCardsReducer } from '@/features/cards/state'
import { salaryTransferReducer } from '@/features/casa/salary/state'
import { signatureCaptureReducer } from '@/features/casa/signature/state'
import { casaReducer } from '@/features/casa/state'
import { charitiesReducer } from '@/features/charities/state'
import { dashboardReducer } from '@/features/dashboard/state'
import { digitalAuthorizationReducer } from '@/features/digitalAuthorization/state'
import { crsReducer } from '@/features/identity/declarations/state'
import { efrJourneyReducer } from '@/features/identity/efrCheck/state'
import { kycReducer } from '@/features/identity/kyc/state'
import { uiViewReducer } from '@/features/identity/kyc/wealth/state'
import { accountOnboardingReducer } from '@/features/identity/onboarding/state'
import {
  combinedInsuranceReduer,
  insuranceOnboardingReducer,
  insuranceReducer,
  motorInsuranceReducer,
} from '@/features/insuranceOnboarding/state'
import { loansReducer } from '@/features/loans/state'
import { boostReducer } from '@/features/oza/boost/state'
import { ozaNriReducer } from '@/features/oza/nri/state'
import { offersDashboardReducer } from '@/features/oza/offersDashboard/state'
import { ozaPimReducer } from '@/features/oza/pim/state'
import { productBranches } from '@/features/products/state'
import { transactionAlertsReducer } from '@/features/profile/alerts/state'
import { communicationReducer } from '@/features/profile/communication/state'
import { manageDevicesReducer } from '@/features/profile/devices/state'
import { rmInfoReducer } from '@/features/profile/relationshipManager/state'
import { profileReducer } from '@/features/profile/state'
import { referralReducer } from '@/features/rewards/referral/state'
import { rewardsReducer } from '@/features/rewards/state'
import { cardlessCashReducer } from '@/features/services/cardlessCash/state'
import { estatementsReducer } from '@/features/services/estatements/state'
import { limitManagementReducer } from '@/features/services/limits/state'
import { qrDashboardReducer } from '@/features/transfers/quickRemitDashboard/state'
import { forexAlertReducer } from '@/features/transfers/rates/state'
import { moneyTransferReducer } from '@/features/transfers/sendMoney/state'
import { swiftTrackerReducer } from '@/features/transfers/swiftTracker/state'
import { vevoReducer } from '@/features/wallet/state'
import { velmoraSecuritiesReducer } from '@/features/wealth/investments/securities/state'
import { wealthBundleReducer } from '@/features/casa/onboarding/wealthBundle/state'
import { wealthLombardReducer } from '@/features/wealth/securedLoan/state'
import { wealthInvestmentsReducer, wealthOnboardingReducer } from '@/features/wealth/state'
import { investmentReducer } from '@/features/wealth/investments/state'
import { endingSessions } from './endingSessions'
import { frameSlices } from './frameState'

const productsReducer = combineReducers({ ...productBranches, investment: investmentReducer })

/** Every feature's slice by the key that selectors read it with, a line each. They are loaded after the first screen. */
export const featureSlices = {
  accountOnboarding: accountOnboardingReducer,
  atmBranchReducer,
  beneficiaries: beneficiariesReducer,
  birthday: birthdayReducer,
  boost: boostReducer,
  cardlessCash: cardlessCashReducer,
  casa: casaReducer,
  charities: charitiesReducer,
  communication: communicationReducer,
  countries: countriesReducer,
  creditCards: creditCardsReducer,
  crs: crsReducer,
  dashboard: dashboardReducer,
  digitalAuthorization: digitalAuthorizationReducer,
  dreamCampaign: dreamCampaignReducer,
  efrJourney: efrJourneyReducer,
  estatements: estatementsReducer,
  footballFever: footballFeverReducer,
  forexAlert: forexAlertReducer,
  kyc: kycReducer,
  insurance: insuranceReducer,
  insuranceOnboarding: insuranceOnboardingReducer,
  motorInsurance: motorInsuranceReducer,
  combinedInsurance: combinedInsuranceReduer,
  limitManagement: limitManagementReducer,
  loans: loansReducer,
  manageDevices: manageDevicesReducer,
  moneyTransfer: moneyTransferReducer,
  offersDashboard: offersDashboardReducer,
  ozaPim: ozaPimReducer,
  ozaNri: ozaNriReducer,
  products: productsReducer,
  profile: profileReducer,
  ramadanDonation: ramadanDonationReducer,
  referral: referralReducer,
  rewards: rewardsReducer,
  QRDashboard: qrDashboardReducer,
  rmInfo: rmInfoReducer,
  salaryTransferReducer,
  searchList: searchListReducer,
  signatureCapture: signatureCaptureReducer,
  swiftTracker: swiftTrackerReducer,
  transactionAlerts: transactionAlertsReducer,
  uiview: paymentSourceViewReducer,
  velmoraSecurities: velmoraSecuritiesReducer,
  vevo: vevoReducer,
  wealthOnboarding: wealthOnboardingReducer,
  wealthBundle: wealthBundleReducer,
  wealthInvestments: wealthInvestmentsReducer,
  wealthLombard: wealthLombardReducer,
  uiviewShared: uiViewReducer,
}

const slices = combineReducers({ ...frameSlices, ...featureSlices })

export type RootState = ReturnType<typeof slices>

export const rootReducer = endingSessions<RootState>(slices)
