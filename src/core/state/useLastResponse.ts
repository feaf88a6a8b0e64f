import { useEffectEvent, useLayoutEffect, useState } from 'react'
import type { RootState } from '@/core/app/rootReducer'
import type { RequestState } from './requestState'
import { readState } from './store'
import { useAppSelector } from './useAppSelector'

/**
 * A response from the store, or the last one during a refetch. For pages that pause while they are covered, such as the
 * home: what an order has changed meanwhile is shown at once when they resume, although they refetch then.
 */
export function useLastResponse<Response>(select: (state: RootState) => RequestState<Response>) {
  const { response } = useAppSelector(select)
  const [last, setLast] = useState(response)
  if (response && response !== last) setLast(response)

  const takeStored = useEffectEvent(() => {
    const stored = select(readState() as RootState).response
    if (stored) setLast(stored)
  })
  // Runs before the effects that refetch and so clear the response.
  // oxlint-disable-next-line react/set-state-in-effect
  useLayoutEffect(() => takeStored(), [])
  return response || last
}
