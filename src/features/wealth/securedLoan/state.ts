import type { Reducer } from 'redux'
import type { AgreementSection } from '@/core/journey/Agreement'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { clearAllDataRequest, postAsNewcomer } from '@/features/casa/onboarding/wealthBundle/state'
import { inOwnLanguage } from '@/core/network/inOwnLanguage'

/** Identifies the customer: signed in ("etb"), or new ("ntb") and known by the account just opened. */
export type Borrower = { mode: 'etb' } | { mode: 'ntb'; casaAccNo?: string }

type Sections = (AgreementSection & { content: string })[]
export type FacilityTerms = { date: string; referenceNo: string; sections: Sections }
export type SecurityAgreement = {
  name: string
  civilId?: string
  nationality?: string
  address?: string
  sections: Sections
}
export type Facility = { status?: string; data?: { txnReference?: string } }

const callOf = (url: string, newcomersUrl: string) => (borrower: Borrower) =>
  inOwnLanguage(borrower.mode === 'ntb' ? postAsNewcomer(newcomersUrl, borrower) : post(url, borrower))

const optionsOf = (name: string) => ({
  client: ({ mode }: Borrower) => (mode === 'ntb' ? ClientType.CASA : ClientType.VOL),
  // The agreement contains the customer's name. A new customer never signs out, so this action clears it.
  types: { failure: `${name}_ERROR`, clear: clearAllDataRequest },
  needsData: true,
})

export const secureEligibility = defineRead<Borrower, { isValid?: boolean; hasFacility?: boolean }>(
  'WEALTH_GET_SECURE_LOAN_ELIGIBILTY',
  callOf(Endpoints.SECURE_LOAN_FACILITY_ELIGIBILE, Endpoints.NTB_SECURE_LOAN_FACILITY_ELIGIBILE),
  optionsOf('WEALTH_GET_SECURE_LOAN_ELIGIBILTY'),
)

export const secureLoanTermCondition = defineRead<Borrower, FacilityTerms>(
  'WEALTH_GET_SECURE_LOAN_TERM_CONDITION',
  callOf(Endpoints.SECURE_LOAN_TERMS_CONDITION, Endpoints.NTB_SECURE_LOAN_TERMS_CONDITION),
  optionsOf('WEALTH_GET_SECURE_LOAN_TERM_CONDITION'),
)

export const secureLoanAgreement = defineRead<Borrower, SecurityAgreement>(
  'WEALTH_GET_SECURE_LOAN_AGREEMENT',
  callOf(Endpoints.SECURE_LOAN_AGREEMENT, Endpoints.NTB_SECURE_LOAN_AGREEMENT),
  { ...optionsOf('WEALTH_GET_SECURE_LOAN_AGREEMENT'), lasts: true },
)

export const secureLoanFacility = defineOrder<Borrower & { kfsCheck: boolean }, Facility>(
  'WEALTH_GET_SECURE_LOAN_FACILITY',
  callOf(Endpoints.SECURE_LOAN_FACILITY_CREATE, Endpoints.NTB_SECURE_LOAN_FACILITY_CREATE),
  {
    ...optionsOf('WEALTH_GET_SECURE_LOAN_FACILITY'),
    whole: true,
    needsStatus: true,
    movesMoney: true,
    refreshes: [secureEligibility],
  },
)

/** The customer has acknowledged the key facts statement. */
export const secureLoanKfsCheck = defineAction<boolean>('WEALTH_SECURE_LOAN_KFS_CHECK')
const kfsCheck: Reducer<boolean> = (state = false, action) =>
  secureLoanKfsCheck.match(action) ? action.payload : state

export const wealthLombardReducer = combineReducers({
  secureLoanFacility: secureLoanFacility.reducer,
  secureLoanAgreement: secureLoanAgreement.reducer,
  secureLoanTermCondition: secureLoanTermCondition.reducer,
  secureEligibility: secureEligibility.reducer,
  kfsCheck,
})
