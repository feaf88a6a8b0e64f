export const phoneLanguage = () => navigator.language
