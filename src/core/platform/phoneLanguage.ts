import { getLocales } from 'expo-localization'

/** The tag of the language that the phone is set to, such as "ar-AE". */
export const phoneLanguage = () => getLocales()[0]?.languageTag ?? ''
