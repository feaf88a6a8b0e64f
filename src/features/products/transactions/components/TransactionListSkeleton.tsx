import { SkeletonRows } from '@/core/components'

/** Transactions while their first page is on its way. */
export const TransactionListSkeleton = () => <SkeletonRows count={8} />
