/*
 * Gives components the user's segment together with its Islamic flag.
 */
import { useUserSegment } from '@/core/components'
import { isIslamicSegment } from './casaConstants'

export function useSegment() {
  const segment: string = useUserSegment().userSegments
  return { segment, isIslamic: isIslamicSegment(segment) }
}
