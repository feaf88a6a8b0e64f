/** A long list renders few rows at a time, so that scrolling stays smooth. */
export const smallSteps = { maxToRenderPerBatch: 4, updateCellsBatchingPeriod: 16, windowSize: 5 }
