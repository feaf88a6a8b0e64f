import { translate } from '@/core/i18n/texts'

/** Returns the error message for a form value, or nothing if it is valid. Any function of this type is a rule. */
export type Rule<Value, Values = unknown> = (value: Value, values: Values) => string | false | null | undefined

const isMissing = (value: unknown) =>
  typeof value === 'string' ? !value.trim() : Array.isArray(value) ? !value.length : !value && value !== 0

/** Requires an input. All other rules accept an empty field. */
export const required =
  (message?: string): Rule<unknown> =>
  (value) =>
    isMissing(value) && (message ?? translate('kit.required'))

export const matches =
  (pattern: RegExp, message: string): Rule<string> =>
  (value) =>
    Boolean(value) && value.search(pattern) < 0 && message

export const minLength =
  (count: number, message?: string): Rule<string> =>
  (value) =>
    Boolean(value) && value.trim().length < count && (message ?? translate('kit.tooShort', { count }))

/**
 * Refuses a longer text, where `maxLength` on the field would cut it: an email address that is cut may be a stranger's.
 * `stored`, the value that the bank already has, is accepted at any length.
 */
export const atMost =
  (most: number, stored = ''): Rule<string> =>
  (value) =>
    value !== stored && value.trim().length > most && translate('kit.tooLong', { most })

export const email = (message = translate('kit.notAnEmail')) => matches(/^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/, message)
