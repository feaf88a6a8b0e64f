import { all, put, takeLatest } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import type { RequestFamily } from '@/core/state/requestState'
import { requestWorker, watchRequest } from '@/core/state/requestWorkflow'
import { getOzaPimAccounts } from './pimAccounts'
import {
  accLoanDep,
  cards,
  insurance,
  insuranceOnboarding,
  insuranceRenewal,
  investment,
  loanActiveOffer,
  orvan,
  ozaPimAccounts,
  resetPimChildCardJourney,
  vm,
  wealthOnboarding,
} from './state'
import type { AccountProduct } from './types'

/**
 * The home asks by itself each time it opens, and each of its widgets shows its own failure: a message over the whole
 * screen for one of them would keep the customer from all the others.
 */
const quiet = { needsData: true, handleInlineError: true }

const watchSummary = <Response>(family: RequestFamily<void, Response>, url: string) =>
  watchRequest(family, () => get(url), quiet)

const fetchCards = requestWorker(cards, () => get(Endpoints.PRODUCT_CARD_ENDPOINT), quiet)

function* workerCard(action: ReturnType<typeof cards.request>): Generator<unknown, void, never> {
  yield put(resetPimChildCardJourney())
  yield* fetchCards(action)
}

export function* watchProductSummaryWorkflow() {
  yield all([
    watchSummary(accLoanDep, Endpoints.PRODUCT_SUMMARY_ACC_LOAN_DEP_ENDPOINT),
    takeLatest(cards.request.type, workerCard),
    watchSummary(orvan, Endpoints.PRODUCT_ORVAN_ENDPOINT),
    watchSummary(insurance, Endpoints.PRODUCT_INSURANCE_ENDPOINT),
    watchSummary(vm, Endpoints.PRODUCT_VM_ENDPOINT),
    watchSummary(investment, Endpoints.PRODUCT_INVESTMENT_ENDPOINT),
    watchSummary(insuranceOnboarding, Endpoints.INSURANCE_ONBOARDING_ENTRY_CRITERIA),
    watchSummary(wealthOnboarding, Endpoints.WEALTH_ONBOARDING_ENTRY_CRITERIA),
    watchSummary(loanActiveOffer, Endpoints.GET_CUSTOMER_ACTIVE_OFFER),
    watchRequest(insuranceRenewal, () => get(Endpoints.MOTOR_RENEWAL), { whole: true }),
    watchRequest(ozaPimAccounts, () => get(Endpoints.OZA_PIM_ACCOUNTS), {
      handleInlineError: true,
      response: ({ data }: { data?: { accounts?: AccountProduct[]; ozaPimEligible?: boolean } | null }) => ({
        accounts: getOzaPimAccounts(data?.accounts ?? []),
        ozaPimEligible: data?.ozaPimEligible ?? false,
      }),
    }),
  ])
}
