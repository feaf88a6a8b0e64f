import { combineReducers } from 'redux'
import { defineAction, requestFamily } from '@/core/state/requestState'
import type {
  AccountsAnswer,
  CardsAnswer,
  CertificatesAnswer,
  InsuranceAnswer,
  InsuranceCriteria,
  InvestmentAnswer,
  LoanOffer,
  PimAccountsAnswer,
  PointsAnswer,
  RenewalAnswer,
  WealthCriteria,
} from './types'

export const accLoanDep = requestFamily<void, AccountsAnswer>('PRODUCT_SUMMARY_ACC_LOAN_DEP')
export const {
  request: requestAccLoanDep,
  clear: requestAccLoanDepClear,
  success: requestAccLoanDepSuccess,
  failure: requestAccLoanDepFailure,
} = accLoanDep

export const cards = requestFamily<void, CardsAnswer>('PRODUCT_SUMMARY_CARD')
export const {
  request: requestCards,
  clear: requestCardsClear,
  success: requestCardsSuccess,
  failure: requestCardsFailure,
} = cards

export const insurance = requestFamily<void, InsuranceAnswer>('PRODUCT_SUMMARY_INSURANCE')
export const {
  request: requestInsurance,
  clear: requestInsuranceClear,
  success: requestInsuranceSuccess,
  failure: requestInsuranceFailure,
} = insurance

export const orvan = requestFamily<void, PointsAnswer>('PRODUCT_SUMMARY_ORVAN')
export const {
  request: requestOrvan,
  clear: requestOrvanClear,
  success: requestOrvanSuccess,
  failure: requestOrvanFailure,
} = orvan

export const insuranceRenewal = requestFamily<void, RenewalAnswer>('PRODUCT_SUMMARY_INSURANCE_RENEWAL')
export const {
  request: requestInsuranceRenewal,
  clear: requestInsuranceRenewalClear,
  success: requestInsuranceRenewalSuccess,
  failure: requestInsuranceRenewalFailure,
} = insuranceRenewal

export const vm = requestFamily<void, CertificatesAnswer>('PRODUCT_SUMMARY_VM')
export const { request: requestVM, clear: requestVMClear, success: requestVMSuccess, failure: requestVMFailure } = vm

export const investment = requestFamily<void, InvestmentAnswer>('PRODUCT_SUMMARY_INVESTMENT')
export const {
  request: requestInvestment,
  clear: requestInvestmentClear,
  success: requestInvestmentSuccess,
  failure: requestInvestmentFailure,
} = investment

export const insuranceOnboarding = requestFamily<void, InsuranceCriteria>('PRODUCT_SUMMARY_INSURANCE_ONBOARDING')
export const {
  request: requestInsuranceOnboarding,
  clear: requestInsuranceOnboardingClear,
  success: requestInsuranceOnboardingSuccess,
  failure: requestInsuranceOnboardingFailure,
} = insuranceOnboarding

export const wealthOnboarding = requestFamily<void, WealthCriteria>('PRODUCT_SUMMARY_WEALTH_ONBOARDING')
export const {
  request: requestWealthOnboarding,
  clear: requestWealthOnboardingClear,
  success: requestWealthOnboardingSuccess,
  failure: requestWealthOnboardingFailure,
} = wealthOnboarding

export const loanActiveOffer = requestFamily<void, LoanOffer>('LOAN_ACTIVE_OFFER')
export const {
  request: requestLoanActiveOffer,
  clear: requestLoanActiveOfferClear,
  success: requestLoanActiveOfferSuccess,
  failure: requestLoanActiveOfferFailure,
} = loanActiveOffer

export const ozaPimAccounts = requestFamily<void, PimAccountsAnswer>('OZA_PIM_ACCOUNTS')
export const {
  request: requestOzaPimAccounts,
  clear: requestOzaPimAccountsClear,
  success: requestOzaPimAccountSuccess,
  failure: requestOzaPimAccountsFailure,
} = ozaPimAccounts

/** Card services act on the customer's own cards again, and no longer on a child's. */
export const resetPimChildCardJourney = defineAction('RESET_PIM_CHILD_CARD_JOURNEY')

export const productSummaryReducer = combineReducers({
  accountLoanDeposit: accLoanDep.reducer,
  card: cards.reducer,
  insurance: insurance.reducer,
  orvan: orvan.reducer,
  insuranceRenewal: insuranceRenewal.reducer,
  vm: vm.reducer,
  investment: investment.reducer,
  insuranceOnboarding: insuranceOnboarding.reducer,
  wealthOnboarding: wealthOnboarding.reducer,
  loanActiveOffer: loanActiveOffer.reducer,
  ozaPimAccounts: ozaPimAccounts.reducer,
})
