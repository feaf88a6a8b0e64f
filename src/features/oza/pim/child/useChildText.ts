import { useTexts } from '@/core/i18n/useTexts'
import './texts'

/** The texts of one section of the child's app. */
export const useChildText = (section: string) => useTexts(`codes.oza.pim.child.${section}`)
