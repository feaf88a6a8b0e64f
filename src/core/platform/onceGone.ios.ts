/** What React has taken away leaves an iPhone's screen a moment later, and out of order with what comes meanwhile. */
export const onceGone = (goOn: () => void): void => void setTimeout(goOn, 50)
