import { translate } from '@/core/i18n/texts'

/** The name of a case type or sub-type. Falls back to the bank's description for types that the app doesn't know. */
export const caseName = (code = '', description = '') =>
  translate(`global.contactForm.options.${code || 'other'}`, { defaultValue: description || code })
