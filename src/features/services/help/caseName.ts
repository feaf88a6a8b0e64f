import { translate } from '@/core/i18n/texts'

/** The name of a case type or sub-type; for one that is newer than the app, what the bank calls it. */
export const caseName = (code = '', description = '') =>
  translate(`global.contactForm.options.${code || 'other'}`, { defaultValue: description || code })
