import { all, fork } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { watchRequest } from '@/core/state/requestWorkflow'
import {
  type CertificateCashback,
  cashbackDetails,
  eligibility,
  insuranceStatusForCashback,
  vtcCashbackStatus,
} from './state'

/** The home asks by itself: what fails interrupts nobody. */
const quiet = { handleInlineError: true }

export function* watchEarlyBirdCashbackEligibility() {
  yield watchRequest(eligibility, () => get(Endpoints.EARLY_BIRD_CASHBACK_ELIGIBILITY), quiet)
}

export function* watchInsuranceCashbackWorkflow() {
  yield watchRequest(insuranceStatusForCashback, () => get(Endpoints.INSURANCE_ONBOARDING_ENTRY_CRITERIA), {
    ...quiet,
    needsData: true,
  })
}

export function* watchEarlyBirdCashbackDetailsWorkflow() {
  yield watchRequest(cashbackDetails, () => get(Endpoints.EARLY_BIRD_CASHBACK_DETAILS), { ...quiet, needsData: true })
}

export function* watchVtcCashbackWorkflow() {
  yield watchRequest(vtcCashbackStatus, () => get(Endpoints.OZA_OFFERS_VTC_CHECK), {
    ...quiet,
    response: ({ data }: { data?: Partial<CertificateCashback> }): CertificateCashback => {
      const held = data?.exVmCert
      return { ...data, exVmCert: held === null ? 0 : (held ?? '') }
    },
  })
}

export function* cashbackCampaignWorkflow() {
  yield all([
    fork(watchEarlyBirdCashbackEligibility),
    fork(watchInsuranceCashbackWorkflow),
    fork(watchEarlyBirdCashbackDetailsWorkflow),
    fork(watchVtcCashbackWorkflow),
  ])
}
