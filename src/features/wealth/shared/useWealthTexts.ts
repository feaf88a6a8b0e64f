import { textsWithin } from '@/core/i18n/useTexts'
import './texts'

/** The wealth texts, or one section of them. */
export const useWealthTexts = textsWithin('codes.wealthOnboarding')
