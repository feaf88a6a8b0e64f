import { GUTTER } from '@/core/components/scales'
import { SkeletonBlock } from './SkeletonBlock'

/** A placeholder for a list. */
export const SkeletonList = ({ count = 5, padded = true }: { count?: number; padded?: boolean }) =>
  Array.from({ length: count }, (_, at) => <SkeletonBlock key={at} padding={padded ? GUTTER : 0} gap={0} />)
