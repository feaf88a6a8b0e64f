import type { ReviewRows } from '@/core/journey/summary'

/** Keeps rows without a value in place while it loads. */
export const heldRows = (rows: ReviewRows): ReviewRows =>
  rows.map((row) => (row && !row.value ? { ...row, value: '…' } : row))
