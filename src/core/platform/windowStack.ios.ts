/** Whether one sheet can come over another that isn't around it. An iPhone never brings the second one. */
export const canStack: boolean = false

/** What React has taken away leaves an iPhone's screen a moment later, and out of order with what comes meanwhile. */
export const onceGone = (goOn: () => void): void => void setTimeout(goOn, 50)
