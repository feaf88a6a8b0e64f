import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { insuranceRenewal } from '@/features/products/holdings/state'

/**
 * The motor policies that are due for renewal, and those whose renewal is paid and still being issued; none for a customer
 * from whom motor insurance is withheld.
 */
export function useInsuranceRenewal() {
  const skip = useEntitlement().isActionRestricted(ActionKeys.INSURANCE_ONBOARDING_MOTOR)
  const state = useRead(insuranceRenewal, undefined, { skip })
  const paid = useAppSelector(({ motorInsurance }) => motorInsurance.paidRenewals)
  const due = state.response?.vehicleRenewalEligibleList ?? []
  const isPaid = ({ policyNumber }: { policyNumber?: string }) => paid.some((one) => one === policyNumber)
  return { state, vehicles: due.filter((one) => !isPaid(one)), beingIssued: due.filter(isPaid) }
}
