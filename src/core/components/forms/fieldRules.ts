import { type FieldState, type FormDefinition, TextInputVariant, type ValidationRule } from './fieldTypes'

const CARD_DIGITS = 16
const nothing = () => {}

/** Formats the text for its kind of field. */
export function mask(variant?: TextInputVariant, text = '') {
  if (variant !== TextInputVariant.CardTextInput) return text
  return text
    .replace(/[^A-Za-z0-9_]/g, '')
    .replace(/(.{4})/g, '$1 ')
    .trimEnd()
}

export const getCardValue = (variant: TextInputVariant | undefined, text: string) =>
  variant ? mask(variant, text) : text

const slashAfterPairs = (digits: string) => digits.replace(/(.{2})/g, '$1/')

function maskDateOfBirth(text: string, previous: string) {
  // Browsers autofill a date of birth as YYYY-MM-DD.
  const digits = text.replace(/^(\d{4})-(\d\d)-(\d\d)$/, '$3$2$1').replace(/\D/g, '')
  if (digits.length > 8) return previous
  // Lets the backspace key delete a slash.
  if (previous.length > text.length && previous.endsWith('/')) return text
  if (digits.length < 5) return slashAfterPairs(digits)
  return slashAfterPairs(digits.slice(0, 4)) + digits.slice(4)
}

/** Returns what a field shows after a change. */
export function getValue(variant: TextInputVariant | undefined, text: string, previous = '') {
  if (variant === TextInputVariant.CardTextInput) return getCardValue(variant, text)
  if (variant === TextInputVariant.DobTextInput) return maskDateOfBirth(text, previous)
  return text
}

/** Whether a field accepts the value. It is passed as requests contain it. */
export const canSet = (variant: TextInputVariant | undefined, value: string) =>
  variant !== TextInputVariant.CardTextInput || value.length <= CARD_DIGITS

/** The value as requests contain it, or an empty text if they contain what the field shows. */
export function getApiValue(variant?: TextInputVariant, text = '') {
  if (variant === TextInputVariant.CardTextInput) return text.replace(/\s/g, '')
  if (variant === TextInputVariant.DobTextInput) return text.replace(/(\d{2})\/(\d{2})\/(\d{4})/, '$3-$2-$1')
  return ''
}

/** Builds a request body: each field's value under its `apicode`. Keyboards and the clipboard add a space after a name. */
export function getApiData(fields: Record<string, Partial<FieldState>>) {
  const data: Record<string, string> = {}
  for (const { value = '', apicode = '', apivalue = '' } of Object.values(fields))
    data[apicode] = (apivalue || value).trim()
  return data
}

/**
 * Returns the message of the first rule that the text breaks, or an empty text. A required rule without a message
 * returns a blank: the field is invalid, but shows no message.
 */
export function execValidation(text: string, rules: ValidationRule[] = []) {
  let required = false
  for (const rule of rules) {
    required ||= Boolean(rule.required)
    if (!text) {
      if (required) return rule.errorMessage || ' '
    } else if (!new RegExp(rule.regEx ?? '').test(text) && rule.errorMessage) return rule.errorMessage
  }
  return ''
}

export function bindField(form: FormDefinition, field: string, handlerName: string, handler: unknown = nothing) {
  const definition = form.fields[field]
  if (definition) definition[handlerName] = handler
}

export function bind(form: FormDefinition, names: string[] | 'all', handlerName: string, handler: unknown = nothing) {
  for (const field of names === 'all' ? Object.keys(form.fields) : names) bindField(form, field, handlerName, handler)
}
