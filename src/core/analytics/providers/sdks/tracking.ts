/** How long the attribution services wait for an iPhone's owner to say whether the app may track. */
export const secondsToAllowTracking = 60
