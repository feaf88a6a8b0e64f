import { type ReactNode, useState } from 'react'
import { isRestricted } from '@/core/session/entitlements'
import { useSession } from '@/core/session/useSession'
import { lazyFrameComponent } from '@/core/utils/lazyComponent'
import { type DeclaredRoute, routeNamed } from './screens'

const WithheldPage = lazyFrameComponent(async () => (await import('./WithheldPage')).WithheldPage)

function isWithheld({ needs, access }: DeclaredRoute, restrictedActions?: readonly string[]) {
  // Somebody new has no list yet.
  if (!needs || (access === 'always' && !restrictedActions)) return false
  return isRestricted([needs].flat(), restrictedActions)
}

/** Stands around each screen: what the bank withholds from the customer is not shown, whichever way has led there. */
export function Entitled({ name, children }: { name: string; children: ReactNode }) {
  const { restrictedActions } = useSession().sessionInfo
  const route = routeNamed(name)
  // Asked once: a page that is still in sight when the session ends stays what it is.
  const [withheld] = useState(() => route !== undefined && isWithheld(route, restrictedActions))
  return withheld ? <WithheldPage /> : children
}
