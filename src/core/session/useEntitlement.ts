import { ActionKeys } from './actionKeys'
import { filterAllowed, filterPermissions, isRestricted } from './entitlements'
import { useSession } from './useSession'

const nothing: string[] = []

/**
 * What the bank withholds from the signed-in customer:
 *
 *   const { isActionRestricted } = useEntitlement()
 *   if (isActionRestricted(ActionKeys.CARDS_APPLY)) …
 *
 * Without a list from the bank, every key counts as withheld.
 */
export function useEntitlement() {
  const { restrictedActions } = useSession().sessionInfo
  return {
    restrictedActions: restrictedActions ?? nothing,
    isRestrictedKeys: (keys: readonly string[] | undefined) => isRestricted(keys, restrictedActions),
    isActionRestricted: (key: string) => isRestricted([key], restrictedActions),
    /** Whether the customer may not sign up for the partner's wallet. */
    isVevoRestricted: () => isRestricted([ActionKeys.VEVO_SIGN_UP_VIEW], restrictedActions),
  }
}

/** Filters for lists whose items name the keys that they need. */
export function usePermissionFilter() {
  const { restrictedActions } = useEntitlement()
  return {
    filter: <Item extends object>(items: readonly Item[]) => filterPermissions(restrictedActions, items),
    filterAllowed,
  }
}
