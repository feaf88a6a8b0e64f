import { useUserSegment } from '@/core/components'
import { isIslamicSegment } from './islamicSegments'

export function useSegment() {
  const segment: string = useUserSegment().userSegments
  return { segment, isIslamic: isIslamicSegment(segment) }
}
