/** On phones the font files are part of the app's package (the expo-font plugin) and go by these names. */
export const familyOf = (name: string) => name
