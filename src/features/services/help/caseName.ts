import { translate } from '@/core/i18n/texts'
import './texts'

/** The name of a case type or sub-type; for one that is newer than the app, the bank's code. */
export const caseName = (code: string) => translate(`global.contactForm.options.${code}`, { defaultValue: code })
