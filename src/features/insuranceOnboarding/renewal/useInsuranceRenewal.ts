import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { insuranceRenewal } from '@/features/products/holdings/state'

/** The motor policies that are due for renewal; none for a customer from whom motor insurance is withheld. */
export function useInsuranceRenewal() {
  const skip = useEntitlement().isActionRestricted(ActionKeys.INSURANCE_ONBOARDING_MOTOR)
  const state = useRead(insuranceRenewal, undefined, { skip })
  return { state, vehicles: state.response?.vehicleRenewalEligibleList ?? [] }
}
