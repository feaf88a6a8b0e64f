/** A long list draws few rows at a time, so that drawing them never holds up the finger. */
export const smallSteps = { maxToRenderPerBatch: 4, updateCellsBatchingPeriod: 16, windowSize: 5 }
