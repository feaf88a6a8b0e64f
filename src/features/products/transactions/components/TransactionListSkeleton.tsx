import type { ViewStyle } from 'react-native'
import { Skeleton } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'

const ROWS = 10

const bones: ViewStyle[] = [
  { width: '35%', height: 20, marginBottom: spacing.sm },
  { width: '100%', height: 48, marginBottom: spacing.lg },
  ...Array.from({ length: ROWS }, (): ViewStyle[] => [
    { width: '25%', height: 14, marginBottom: spacing.sm },
    { width: '100%', height: 48, marginBottom: spacing.md },
  ]).flat(),
]

/** Transactions while their first page is on its way. */
export const TransactionListSkeleton = () => (
  <Skeleton layout={bones} containerStyle={{ width: '100%', paddingVertical: spacing.md }} />
)
