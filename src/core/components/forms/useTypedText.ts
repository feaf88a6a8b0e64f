import { useRef, useState } from 'react'
import { useIsInputLocked } from '@/core/navigation/inputLock'
import type { CustomTextInputProps } from './CustomTextInput'
import { readTypedComma } from './amountText'
import { cleanNumber, showIn, type TextFormat, textFormats, toLatinDigits, withoutPrefix } from './textFormats'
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

  const clean = (text: string) => {
    if (format) return (textFormats[format] as TextFormat).clean(text, current)
    return takesNumber ? withoutPrefix(cleanNumber(text), prefix) : text
  }

  // Numbers are limited after cleaning: the native limit would count the spaces of a pasted number.
  const isCounted = Boolean(format) || takesNumber
  const limit = isCounted && maxLength !== undefined ? maxLength : Number.POSITIVE_INFINITY

  const sinceComma = useRef('')
  const change = (text: string) => {
    takeText(text)
    if (isLocked) return
    const read = readTypedComma(toLatinDigits(text), shown, sinceComma.current)
    sinceComma.current = read.sinceComma
    const typed = clean(isCounted ? read.text : text)
    // A full field ignores another digit instead of dropping its last one.
    if (typed.length > limit && current.length >= limit) return
    const next = typed.slice(0, limit)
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
