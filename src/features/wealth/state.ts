import { defineAction } from '@/core/state/requestState'

/** Forgets whether the customer may trade on the local markets. */
export const velmoraSecurityOnboardingEligibilityClear = defineAction('VELMORA_SEC_ONBOADING_ELIGIBILITY_CLEAR')

/** What sort of investor the bank takes the customer for. */
export const setClientClassificationEligibility = defineAction<{ clientClassification?: string }>(
  'CLIENT_CLASSIFICATION_ELIGIBILITY_SET',
)
