import { translate } from '@/core/i18n/texts'
import { titleCasedString } from '@/core/utils/texts'

/**
 * The name of a case type or sub-type. For one that the app doesn't know, the bank's description, or else the words of
 * its code.
 */
export const caseName = (code = '', description = '') =>
  translate(`global.contactForm.options.${code || 'other'}`, {
    defaultValue: description || titleCasedString(code.replaceAll('_', ' ')),
  })
