/** There is no store in the browser. */
export async function requestAppReview(): Promise<void> {}
