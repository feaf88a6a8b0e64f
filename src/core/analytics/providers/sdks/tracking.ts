/** How long the attribution services wait until the customer has answered iOS's tracking prompt. */
export const secondsToAllowTracking = 60
