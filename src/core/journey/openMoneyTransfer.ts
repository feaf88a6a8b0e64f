import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_SEND_MONEY_LANDING_PAGE, ROUTE_TRANSFERS_LANDING } from '@/core/navigation/routeNames'
import type { Open } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { isRestricted } from '@/core/session/entitlements'
import { useEntitlement } from '@/core/session/useEntitlement'
import { readState } from '@/core/state/store'

/** Two journeys send money, each with its own tab. Returns the route of the one that the customer has. */
export function moneyTransferRoute() {
  const withheld = readState().auth?.sessionInfo.selectedItem?.restrictedActions ?? []
  return isRestricted([ActionKeys.GMONEY_TRANSFER_VIEW], withheld)
    ? ROUTE_TRANSFERS_LANDING
    : ROUTE_SEND_MONEY_LANDING_PAGE
}

export const openMoneyTransfer = (open: Open = navigate) => open(moneyTransferRoute(), { enableBack: true })

/** Whether the customer has one of the two. */
export function useMaySendMoney() {
  const { isActionRestricted } = useEntitlement()
  return ![ActionKeys.MONEYTRANSFERS_VIEW, ActionKeys.GMONEY_TRANSFER_VIEW].every(isActionRestricted)
}
