import { useTexts } from '@/core/i18n/useTexts'
import './texts'

/** The wealth texts, or one section of them. */
export const useWealthTexts = (section?: string) => useTexts(`codes.wealthOnboarding${section ? `.${section}` : ''}`)
