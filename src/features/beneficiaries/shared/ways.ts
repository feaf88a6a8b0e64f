import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES, ROUTE_TRANSFERS_LANDING } from '@/core/navigation/routeNames'
import type { Open } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import type { Beneficiary } from './vocabulary'

/** Closes any journey about beneficiaries, and opens their list. */
export const backToList = () =>
  finishJourney(ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES, { isBeneDeletedSuccessfully: false })

type Transfer = { beneficiary?: Beneficiary; isRedirectedFromBene?: boolean }

/**
 * Returns a function that opens the transfers, by default in place of the current journey. Undefined if the customer
 * isn't allowed to make any.
 */
export function useMakeTransfer(open: Open = finishJourney) {
  const { isActionRestricted } = useEntitlement()
  if (isActionRestricted(ActionKeys.MONEYTRANSFERS_VIEW)) return undefined
  return (transfer: Transfer = {}) => open(ROUTE_TRANSFERS_LANDING, { ...transfer, enableBack: true })
}
