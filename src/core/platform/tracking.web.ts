/** Browsers ask their users themselves. */
export async function requestAppTrackingPermission(): Promise<void> {}
