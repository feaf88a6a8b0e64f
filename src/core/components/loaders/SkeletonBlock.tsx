import { spacing } from '@/core/components/spacing/Spacer'
import { Skeleton } from './Skeleton'

const label = { width: '22%', height: 29, marginBottom: 15 } as const
const row = { width: '100%', height: 72, marginBottom: spacing.md } as const

/** A placeholder for a label above a row. */
export const SkeletonBlock = ({ padding = 0, gap = 4 }: { padding?: number; gap?: number }) => (
  <Skeleton
    layout={[label, row]}
    containerStyle={{ width: '100%', paddingHorizontal: padding, paddingVertical: gap }}
  />
)
