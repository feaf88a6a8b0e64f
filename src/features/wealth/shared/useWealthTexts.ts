import { useTranslation } from 'react-i18next'
import './texts'

/** Looks texts up within the wealth section. */
export const useWealthTexts = () => useTranslation(undefined, { keyPrefix: 'codes.wealthOnboarding' }).t
