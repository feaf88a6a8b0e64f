import { SkeletonRows } from '@/core/components'

/** The placeholder while the first page loads. */
export const TransactionListSkeleton = () => <SkeletonRows count={8} />
