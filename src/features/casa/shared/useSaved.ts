import { useState } from 'react'
import type { RootState } from '@/core/app/rootReducer'
import { useAppSelector } from '@/core/state/useAppSelector'

/** What an earlier step has saved. The same journey begun anew, over this step, saves its own. */
export function useSaved<Value>(select: (casa: RootState['casa']) => Value) {
  const [saved] = useState(useAppSelector((state) => select(state.casa)))
  return saved
}
