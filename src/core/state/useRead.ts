import { useEffect, useEffectEvent } from 'react'
import { useWhileInFront } from '@/core/navigation/useIsInFront'
import { type Read, type Refetcher, refetchers } from './defineRequest'
import { type FetchOptions, useFetch } from './useFetch'
import { useRefetchWhenStale } from './useRefetchWhenStale'

type Options<Response> = FetchOptions<Response> & {
  /** See `useFreshRead`. */
  isFresh?: boolean
}

type Given<Payload, Response> = undefined extends Payload
  ? [payload?: Payload, options?: Options<Response>]
  : [payload: Payload, options?: Options<Response>]

/** The refetches of failed reads on the focused screen. */
const failed = new Set<() => void>()

/**
 * Fetches when the screen opens and whenever the payload changes. The response is always the one to this request, never
 * one that another screen or an earlier visit got. After a failure the screen shows `error` and offers `retry`; a
 * response stays on the screen during a refetch.
 *
 * It refetches when an order has changed the response, and when the customer comes back to the screen or the app after a
 * while or on another day. The latter renders the screen again only if the response differs.
 *
 *   const { response, loading, error, retry } = useRead(coupon, id)
 */
export function useRead<Payload, Response>(read: Read<Payload, Response>, ...given: Given<NoInfer<Payload>, Response>) {
  const [payload, options = {}] = given
  const { skip = false, isFresh = false } = options
  const { type } = read.request
  const { state, last, send, refetch } = useFetch(read, payload as Payload, options)

  useRefetchWhenStale(
    () => last.current.sentAt,
    () => {
      if (!read.lasts && !last.current.isPending) refetch({ isSilent: !isFresh })
    },
    isFresh ? 0 : undefined,
  )

  const refetchAfterOrder = useEffectEvent<Refetcher>((isMeant, isSilent) => {
    if (!isMeant || isMeant(payload as never)) refetch({ isStale: true, isSilent })
  })
  useEffect(() => {
    if (skip) return
    const reader: Refetcher = (...order) => refetchAfterOrder(...order)
    refetchers.set(type, (refetchers.get(type) ?? new Set<Refetcher>()).add(reader))
    return () => void refetchers.get(type)?.delete(reader)
  }, [type, skip])

  // The order may have closed this screen. Others show the response from the store, so it is refetched all the same.
  const refetchForStore = useEffectEvent(() => {
    if (last.current.isStale && payload === undefined) void send()
  })
  useEffect(() => () => refetchForStore(), [])

  // Only reads of the focused screen: a covered one refetches on focus, and its handlers must not navigate now.
  const hasFailed = Boolean(state.error)
  useWhileInFront(() => {
    if (!hasFailed) return
    const refetchThis = () => refetch()
    failed.add(refetchThis)
    return () => void failed.delete(refetchThis)
  }, hasFailed)
  /** Retries everything that has failed on the screen, not only this read. */
  const retry = () => {
    refetch()
    for (const refetchFailed of failed) refetchFailed()
  }

  return { ...state, retry }
}
