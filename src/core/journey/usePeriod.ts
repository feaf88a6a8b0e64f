import { useState } from 'react'
import { useToday } from '@/core/state/useToday'
import type { Period } from './calendars'

/** The period of a list. Until the customer chooses one, it is `usual(today)` and changes at midnight. */
export function usePeriod(usual: (today: string) => Period) {
  const today = useToday()
  const [chosen, choose] = useState<Period>()
  return [chosen ?? usual(today), choose, today] as const
}
