import { Skeleton } from '@/core/components/loaders/Skeleton'

/** Holds the place of a row that is loading. */
export const ActionItemLoading = ({ height = 72 }: { height?: number }) => (
  <Skeleton layout={[{ width: '100%', height }]} containerStyle={{ width: '100%' }} />
)
