/** A phone's screen reader begins with the heading by itself. */
export const nameDialog = (_part: unknown) => undefined
