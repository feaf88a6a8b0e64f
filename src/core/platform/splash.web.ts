/** The browser shows no splash screen. */
export const keepSplash = async () => false
export const hideSplash = async () => undefined
