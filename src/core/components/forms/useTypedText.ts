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

/** What a field holds and how it shows that; a typed text is cleaned as the field's format or keyboard asks. */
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
  const isHeld = useIsInputLocked()

  const clean = (text: string) => {
    if (format) return (textFormats[format] as TextFormat).clean(text, current)
    return takesNumber ? withoutPrefix(cleanNumber(text), prefix) : text
  }

  // Numbers are counted after cleaning: a pasted one may bring blanks that the phone's own limit would count too.
  const isCounted = Boolean(format) || takesNumber
  const limit = isCounted && maxLength !== undefined ? maxLength : Number.POSITIVE_INFINITY

  const sinceComma = useRef('')
  const change = (text: string) => {
    takeText(text)
    if (isHeld) return
    const read = readTypedComma(toLatinDigits(text), shown, sinceComma.current)
    sinceComma.current = read.sinceComma
    const typed = clean(isCounted ? read.text : text)
    // A full field refuses a further digit; it does not push out its last one.
    if (typed.length > limit && current.length >= limit) return
    const next = typed.slice(0, limit)
    setOwnValue(next)
    onChangeText?.(next)
  }
  /** Works during a wait, too: nothing that the customer types is lost by it. */
  const clear = () => {
    takeText('')
    setOwnValue('')
    onChangeText?.('')
  }

  return { current, shown, change, clear, ...cursor, nativeMaxLength: isCounted ? undefined : maxLength }
}
