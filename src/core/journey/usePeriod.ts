import { useState } from 'react'
import { useToday } from '@/core/state/useToday'
import type { Period } from './calendars'

/** The period of a list: the usual one, which goes along with the days, until the customer chooses another. */
export function usePeriod(usual: (today: string) => Period) {
  const today = useToday()
  const [chosen, choose] = useState<Period>()
  return [chosen ?? usual(today), choose, today] as const
}
