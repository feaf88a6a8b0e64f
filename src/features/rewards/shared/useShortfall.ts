import { useOnFocus } from '@/core/navigation/useOnMount'
import { useRead } from '@/core/state/useRead'
import { orvan } from '@/features/products/holdings/state'
import { leastOf } from './points'
import type { ConversionRate } from './types'

export type Shortfall = { orvanPoints: number; minimumRequired: number | string }

/**
 * Calls `onShortfall` if the customer's points don't reach the minimum. The programme's home checks this before it opens
 * a journey, but a link skips the home, and the home may not have had the balance or the terms.
 */
export function useShortfall(rate: ConversionRate | null, onShortfall: (shortfall: Shortfall) => void) {
  const balance = useRead(orvan).response?.snapshot?.orv?.orvanPoints
  const minimumRequired = rate ? leastOf(rate) : 0
  const isShort = balance !== undefined && Number(balance) < minimumRequired
  useOnFocus(() => isShort && onShortfall({ orvanPoints: Number(balance), minimumRequired }), isShort)
}
