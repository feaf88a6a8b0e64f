import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { Permission, Spacer } from '@/core/components'
import { Awaited } from '@/core/components/loaders/InTurn'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLastResponse } from '@/core/state/useLastResponse'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import {
  authorizationRequests,
  getActiveHistoryData,
  requestFetchAuthorization,
} from '@/features/digitalAuthorization/state'
import { AuthorizationRequestsTile } from './AuthorizationRequestsTile'

const authorizationKeys = [ActionKeys.DIGITAL_AUTHORIZATION_VIEW]

/** The requests that need the customer's consent. They are stored for later visits. */
export function AuthorizationRequests() {
  const dispatch = useDispatch()
  const { isRestrictedKeys } = useEntitlement()
  const state = useAppSelector(({ digitalAuthorization }) => digitalAuthorization.authReqeusts)
  const known = useLastResponse(({ digitalAuthorization }) => digitalAuthorization.authReqeusts)
  useRefetchStored(authorizationRequests)
  const isShown = !isRestrictedKeys(authorizationKeys)
  const isAwaited = useIsLoading(isShown && state)
  const isWanted = isShown && !state.response && !state.loading && !state.error

  useEffect(() => {
    if (isWanted) dispatch(requestFetchAuthorization())
  }, [isWanted, dispatch])

  if (!known && isAwaited) return <Awaited patience={3000} />
  const count = getActiveHistoryData(known).activeRequestSorted.length
  if (!isShown || state.error || !count) return null
  return (
    <Permission restrictKeys={authorizationKeys}>
      <AuthorizationRequestsTile activeRequest={count} />
      <Spacer size="md" />
    </Permission>
  )
}
