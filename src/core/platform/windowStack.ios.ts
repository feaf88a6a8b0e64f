/** Whether a sheet can open over another one that doesn't contain it. iOS never shows the second one. */
export const canStack: boolean = false

/** iOS removes a window shortly after React has unmounted it, and out of order with windows that open meanwhile. */
export const onceGone = (callback: () => void): void => void setTimeout(callback, 50)
