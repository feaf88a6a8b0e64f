import { textsWithin } from '@/core/i18n/useTexts'
import './texts'

/** The texts of one section of the child's app. */
export const useChildText = textsWithin('codes.oza.pim.child')
