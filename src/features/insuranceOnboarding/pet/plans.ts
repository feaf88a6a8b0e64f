import type { TextsOf } from '@/core/i18n/textKeys'
import type { PetPlan } from './state'

/** The plans that have texts in the app. The insurer may also identify them by their position in this list. */
const PLAN_TYPES = ['CARE_PLUS', 'CARE', 'ESSENTIAL'] as const

/** The numbers of the benefits that each plan has. */
const essential = [1]
const care = [...essential, 5, 2, 4]
const carePlus = [...care, 3]
const planBenefits = { CARE_PLUS: carePlus, CARE: care, ESSENTIAL: essential }

/** A plan's name and the numbers of its benefits. Without texts in the app, the name comes from the insurer. */
export function describePlan(
  w: TextsOf<'codes.insuranceOnboarding.petInsurance'>,
  { id, name }: Pick<PetPlan, 'id' | 'name'>,
) {
  const known = PLAN_TYPES.find((type, at) => type === id || String(at) === String(id))
  return {
    planName: known ? w(`quoteOptions.${known}`) : (name ?? w('inConclusion.plan')),
    benefits: known ? planBenefits[known] : [],
  }
}
