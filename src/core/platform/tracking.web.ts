/** Browsers have no such prompt. */
export async function requestAppTrackingPermission(): Promise<void> {}
