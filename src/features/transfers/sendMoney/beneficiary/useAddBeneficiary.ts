import { ROUTE_ADD_BENEFICIARY_COUNTRY_SELECTION } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'

/** Returns a function that opens the steps for adding a beneficiary, or undefined if the customer isn't allowed to. */
export function useAddBeneficiary() {
  const navigation = useNavigation()
  const { isActionRestricted } = useEntitlement()
  const isWithheld = [ActionKeys.BENEFICIARY_ADD, ActionKeys.MONEYTRANSFERS_BENEFICIARY_ADD].some(isActionRestricted)
  return isWithheld ? undefined : () => navigation.navigate(ROUTE_ADD_BENEFICIARY_COUNTRY_SELECTION)
}
