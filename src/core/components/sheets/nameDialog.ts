/** Screen readers on phones read the heading first anyway. */
export const nameDialog = (_part: unknown) => undefined
