import { type ReactNode, useState } from 'react'
import { isRestricted } from '@/core/session/entitlements'
import { useSession } from '@/core/session/useSession'
import { lazyFrameComponent } from '@/core/utils/lazyComponent'
import { type DeclaredRoute, routeNamed } from './screens'

const WithheldPage = lazyFrameComponent(async () => (await import('./WithheldPage')).WithheldPage)

function isWithheld({ needs, access }: DeclaredRoute, restrictedActions?: readonly string[]) {
  // Before the sign-in there is no list.
  if (!needs || (access === 'always' && !restrictedActions)) return false
  return isRestricted([needs].flat(), restrictedActions)
}

/** Wraps each screen, and replaces it if the bank withholds it from the customer, however it was opened. */
export function Entitled({ name, children }: { name: string; children: ReactNode }) {
  const { restrictedActions } = useSession().sessionInfo
  const route = routeNamed(name)
  // Evaluated once, because the page may still be visible when the session ends and the list is cleared.
  const [withheld] = useState(() => route !== undefined && isWithheld(route, restrictedActions))
  return withheld ? <WithheldPage /> : children
}
