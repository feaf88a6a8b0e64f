import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead } from '@/core/state/defineRequest'
import { usableFirst } from './cardStates'
import { getOzaPimAccounts } from './pimAccounts'
import type {
  AccountProduct,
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

/**
 * The home sends these reads each time it opens, and each widget shows its own failure. A full-screen message for one of
 * them would block all the others.
 */
const quiet = { needsData: true, handleInlineError: true }

/** Types of the reads sent before their screen has mounted. The screen uses their responses instead of refetching. */
export const prefetched = new Set<string>()

export const accLoanDep = defineRead<void, AccountsAnswer>(
  'PRODUCT_SUMMARY_ACC_LOAN_DEP',
  () => get(Endpoints.PRODUCT_SUMMARY_ACC_LOAN_DEP_ENDPOINT),
  { ...quiet, showsMoney: true },
)

export const cards = defineRead<void, CardsAnswer>('PRODUCT_SUMMARY_CARD', () => get(Endpoints.PRODUCT_CARD_ENDPOINT), {
  ...quiet,
  response: ({ data }: { data?: CardsAnswer }) => data && usableFirst(data),
  showsMoney: true,
})

export const insurance = defineRead<void, InsuranceAnswer>(
  'PRODUCT_SUMMARY_INSURANCE',
  () => get(Endpoints.PRODUCT_INSURANCE_ENDPOINT),
  quiet,
)

export const orvan = defineRead<void, PointsAnswer>(
  'PRODUCT_SUMMARY_ORVAN',
  () => get(Endpoints.PRODUCT_ORVAN_ENDPOINT),
  quiet,
)
export const { clear: requestOrvanClear } = orvan

/** The response counts the days left, so it is valid only on the day it was fetched. */
export const insuranceRenewal = defineRead<string | void, RenewalAnswer>(
  'PRODUCT_SUMMARY_INSURANCE_RENEWAL',
  () => get(Endpoints.MOTOR_RENEWAL),
  { whole: true },
)

export const vm = defineRead<void, CertificatesAnswer>(
  'PRODUCT_SUMMARY_VM',
  () => get(Endpoints.PRODUCT_VM_ENDPOINT),
  quiet,
)
export const { clear: requestVMClear } = vm

export const investment = defineRead<void, InvestmentAnswer>(
  'PRODUCT_SUMMARY_INVESTMENT',
  () => get(Endpoints.PRODUCT_INVESTMENT_ENDPOINT),
  quiet,
)

export const insuranceOnboarding = defineRead<void, InsuranceCriteria>(
  'PRODUCT_SUMMARY_INSURANCE_ONBOARDING',
  () => get(Endpoints.INSURANCE_ONBOARDING_ENTRY_CRITERIA),
  quiet,
)
export const { request: requestInsuranceOnboarding, clear: requestInsuranceOnboardingClear } = insuranceOnboarding

export const wealthOnboarding = defineRead<void, WealthCriteria>(
  'PRODUCT_SUMMARY_WEALTH_ONBOARDING',
  () => get(Endpoints.WEALTH_ONBOARDING_ENTRY_CRITERIA),
  quiet,
)
export const { request: requestWealthOnboarding, clear: requestWealthOnboardingClear } = wealthOnboarding

export const loanActiveOffer = defineRead<void, LoanOffer>(
  'LOAN_ACTIVE_OFFER',
  () => get(Endpoints.GET_CUSTOMER_ACTIVE_OFFER),
  quiet,
)
export const { request: requestLoanActiveOffer, clear: requestLoanActiveOfferClear } = loanActiveOffer

export const ozaPimAccounts = defineRead<void, PimAccountsAnswer>(
  'OZA_PIM_ACCOUNTS',
  () => get(Endpoints.OZA_PIM_ACCOUNTS),
  {
    handleInlineError: true,
    response: ({ data }: { data?: { accounts?: AccountProduct[]; ozaPimEligible?: boolean } }) => ({
      accounts: getOzaPimAccounts(data?.accounts ?? []),
      ozaPimEligible: data?.ozaPimEligible ?? false,
    }),
  },
)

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
