/** A promise that never settles, for callers that must not continue. */
export const never = new Promise<never>(() => undefined)
