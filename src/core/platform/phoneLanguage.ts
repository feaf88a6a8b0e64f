import { getLocales } from 'expo-localization'

/** The tag of the phone's language, such as "ar-AE". */
export const phoneLanguage = () => getLocales()[0]?.languageTag ?? ''
