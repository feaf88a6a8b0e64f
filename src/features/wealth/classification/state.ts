import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'
import { defineAction, getBasicSelectReducer } from '@/core/state/requestState'
import { investorReads } from '../onboarding/state'

export const ClientClassificationTypes = { ORDINARY: 'ORDINARY', PROFESSIONAL: 'PROFESSIONAL' } as const
type ClientClassification = keyof typeof ClientClassificationTypes

export const CLIENT_CLASSIFICATION_ERROR_CODES = { PROFESSIONAL_DOC_REQUIRED: 'WLTH_8007' }

type Selection = { clientClassification: ClientClassification }
type Eligibility = { clientClassification?: string }

export const setClientClassificationSelection = defineAction<Selection>('CLIENT_CLASSIFICATION_SELECTION_SET')
/** The customer's current classification at the bank. */
export const setClientClassificationEligibility = defineAction<Eligibility>('CLIENT_CLASSIFICATION_ELIGIBILITY_SET')
export const clearAllClientClassification = defineAction('CLIENT_CLASSIFICATION_CLEAR_ALL_DATA')

export const postClientClassification = defineOrder<
  Selection & { declarationAccepted: true },
  { data?: { trxnReferenceNumber?: string } }
>('CLIENT_CLASSIFICATION', (body) => post(Endpoints.WEALTH_CLIENT_CLASSIFICATION_SUBMIT, body), {
  whole: true,
  codes: Object.values(CLIENT_CLASSIFICATION_ERROR_CODES),
  types: { clear: clearAllClientClassification },
  refreshes: investorReads,
})

const clear = clearAllClientClassification

export const classificationFields = {
  clientClassificationSelection: getBasicSelectReducer<Selection>({ select: setClientClassificationSelection, clear }),
  postClientClassification: postClientClassification.reducer,
  clientClassificationEligibility: getBasicSelectReducer<Eligibility>({ select: setClientClassificationEligibility }),
}
