import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useSession } from '@/core/session/useSession'
import { useRead } from '@/core/state/useRead'
import { useToday } from '@/core/state/useToday'
import { inDays } from '@/core/utils/dates'
import { insuranceRenewal } from '@/features/products/holdings/state'
import { paidRenewals } from '../motor/state'

/**
 * The motor policies that are due for renewal, and those whose renewal is paid but not issued yet. Empty if the
 * customer has no access to motor insurance.
 */
export function useInsuranceRenewal() {
  const skip = useEntitlement().isActionRestricted(ActionKeys.INSURANCE_ONBOARDING_MOTOR)
  const today = useToday()
  const { hashedCif = '' } = useSession().sessionInfo
  const listing = useRead(insuranceRenewal, today, { skip })
  const paid = useRead(paidRenewals, hashedCif, { skip })
  const state = { ...listing, response: paid.response && listing.response, loading: listing.loading || paid.loading }
  const due = (state.response?.vehicleRenewalEligibleList ?? []).map((vehicle) => {
    const renewalStartDate = inDays(vehicle.daysToPolicyExpiry + 1, today)
    // Once the renewal is issued, the policy ends later, and the stored payment doesn't match any more.
    const payment = paid.response?.find(
      (one) => one.renews === vehicle.policyNumber && one.renewalStartDate >= renewalStartDate,
    )
    return { ...vehicle, renewalStartDate, payment }
  })
  const beingIssued = due.filter(({ payment }) => payment && !payment.isUnsure)
  return { state, vehicles: due.filter((one) => !beingIssued.includes(one)), beingIssued }
}
