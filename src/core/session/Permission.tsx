import type { ReactNode } from 'react'
import { isAllowed } from './entitlements'
import { useEntitlement } from './useEntitlement'

type PermissionProps = { restrictKeys?: readonly string[]; children?: ReactNode; emptyChildren?: ReactNode }

/** Shows its children unless the bank withholds one of the keys from the customer. */
export function Permission({ restrictKeys, children, emptyChildren = null }: PermissionProps) {
  const { isRestrictedKeys } = useEntitlement()
  return isRestrictedKeys(restrictKeys) ? emptyChildren : children
}

type AllowProps = { allowedKeys?: readonly string[]; itemKey: string; children?: ReactNode; fallback?: ReactNode }

/** Shows its children when the key is one of those allowed. */
export const Allow = ({ allowedKeys, itemKey, children, fallback = null }: AllowProps) =>
  isAllowed(allowedKeys, itemKey) ? children : fallback
