/** For whoever waits for an answer that must not arrive any more. */
export const never = new Promise<never>(() => undefined)
