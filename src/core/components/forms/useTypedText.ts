import { useRef, useState } from 'react'
import { useIsInputLocked } from '@/core/navigation/inputLock'
import { showAmount, writesComma } from './amountText'
import type { CustomTextInputProps } from './CustomTextInput'
import {
  cleanNumber,
  showIn,
  type TextFormat,
  textFormats,
  toLatinDigits,
  withoutPrefix,
  withPlainQuotes,
} from './textFormats'
import { useCursor } from './useCursor'

type Options = Pick<
  CustomTextInputProps,
  'value' | 'defaultValue' | 'onChangeText' | 'format' | 'prefix' | 'maxLength'
> & { takesNumber: boolean }

/** The value of a text field and how it is shown. Input is cleaned for the field's format or keyboard. */
export function useTypedText({
  value,
  defaultValue = '',
  onChangeText,
  format,
  prefix,
  maxLength,
  takesNumber,
}: Options) {
  const [ownValue, setOwnValue] = useState(defaultValue)
  const current = value ?? ownValue
  const shown = format ? showIn(format, current) : current
  const { takeText, ...cursor } = useCursor(shown)
  const isLocked = useIsInputLocked()

  const rules: TextFormat | undefined = format && textFormats[format]
  const clean = (text: string) => {
    if (rules) return rules.clean(text, shown)
    if (!takesNumber) return text
    // After a deletion a leading 0 stays: the customer may want to type another digit before it.
    return text.length < shown.length ? cleanNumber(text) : withoutPrefix(cleanNumber(text), prefix)
  }

  // Numbers are limited after cleaning: the native limit would count the spaces of a pasted number.
  const isCounted = Boolean(format) || takesNumber
  const limit = rules?.maxLength ?? maxLength ?? Number.POSITIVE_INFINITY

  /** The field's text since a comma was typed at its end. */
  const sinceComma = useRef<string>(undefined)
  /**
   * Reads that comma as a decimal point, until a third digit after it shows that it was a thousands separator. A comma
   * within a text that replaced a selection isn't the field's own, so it can be a decimal comma, too.
   */
  const readCommas = (text: string, replacedFrom = text.length) => {
    const follows = shown === sinceComma.current
    const isComma = /[,،]$/.test(text)
    sinceComma.current = isComma ? `${shown}.` : follows ? text : undefined
    if (follows && text.startsWith(shown) && /\.\d{3}$/.test(text)) return text.replace('.', ',')
    return text.lastIndexOf(',') < replacedFrom ? text : text.replace(/^([\d,]+),(?=\d{1,2}$)/, '$1.')
  }
  /** Where the phone's language writes a decimal comma, the typed comma and point have each other's meaning. */
  const readKey = (text: string) =>
    writesComma() && text.slice(0, -1) === shown ? text.replace(/[,.]$/, (key) => (key === ',' ? '.' : ',')) : text

  const change = (text: string) => {
    const replacedFrom = takeText(text)
    if (isLocked) return
    const typed = clean(isCounted ? readCommas(readKey(toLatinDigits(text)), replacedFrom) : text)
    // A value that was too long from the start can be shortened.
    const room = text.length < shown.length ? typed.length : limit
    // A full field ignores another digit instead of dropping its last one. A pasted amount is never cut.
    if (typed.length > room && (current.length >= room || rules?.show === showAmount)) return
    const next = withPlainQuotes(typed.slice(0, room))
    setOwnValue(next)
    onChangeText?.(next)
  }
  /** Clears the field, even while a request locks the input. */
  const clear = () => {
    takeText('')
    setOwnValue('')
    onChangeText?.('')
  }

  return { current, shown, change, clear, ...cursor, nativeMaxLength: isCounted ? undefined : maxLength }
}
