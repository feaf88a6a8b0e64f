/** The browser shows no splash screen. */
export const keepSplash = () => undefined
export const hideSplash = async () => undefined
