import { useRef, useState } from 'react'
import { useIsInputLocked } from '@/core/navigation/inputLock'
import type { CustomTextInputProps } from './CustomTextInput'
import { writesComma } from './amountText'
import { cleanNumber, showIn, type TextFormat, textFormats, toLatinDigits, withoutPrefix } from './textFormats'
import { withPlainQuotes } from './plainQuotes'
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
  /** Reads that comma as a decimal point, until a third digit after it shows that it was a thousands separator. */
  const readComma = (text: string) => {
    const follows = shown === sinceComma.current
    const isComma = /[,،]$/.test(text) && !writesComma()
    sinceComma.current = isComma ? `${shown}.` : follows ? text : undefined
    return follows && /\.\d{3}$/.test(text) ? text.replace('.', ',') : text
  }

  const change = (text: string) => {
    takeText(text)
    if (isLocked) return
    const typed = clean(isCounted ? readComma(toLatinDigits(text)) : text)
    // A full field ignores another digit instead of dropping its last one.
    if (typed.length > limit && current.length >= limit) return
    const next = withPlainQuotes(typed.slice(0, limit))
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
