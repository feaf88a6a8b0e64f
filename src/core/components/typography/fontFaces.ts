/** On phones the font files are bundled with the app (by the expo-font plugin) under these names. */
export const familyOf = (name: string) => name
