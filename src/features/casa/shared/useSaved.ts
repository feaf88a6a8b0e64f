import { useState } from 'react'
import type { RootState } from '@/core/app/rootReducer'
import { useAppSelector } from '@/core/state/useAppSelector'

/** Data saved by an earlier step, as of mounting: the same journey may be started again on top of this screen. */
export function useSaved<Value>(select: (casa: RootState['casa']) => Value) {
  const [saved] = useState(useAppSelector((state) => select(state.casa)))
  return saved
}
