import { useRef, useState } from 'react'
import { useIsInputLocked } from '@/core/navigation/inputLock'
import { changeAmount, type Selection, type TypedAmount } from './amountText'
import type { CustomTextInputProps } from './CustomTextInput'
import { cleanNumber, showIn, type TextFormat, textFormats, withoutPrefix, withPlainQuotes } from './textFormats'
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
  const amount = useRef<TypedAmount>(undefined)
  const clean = (text: string, selected?: Selection) => {
    if (rules?.decimals !== undefined) {
      amount.current = changeAmount(cleanNumber(text), shown, rules.decimals, amount.current, selected)
      return amount.current.value
    }
    if (rules) return rules.clean(text, shown)
    if (!takesNumber) return text
    // After a deletion a leading 0 stays: the customer may want to type another digit before it.
    return text.length < shown.length ? cleanNumber(text) : withoutPrefix(cleanNumber(text), prefix)
  }

  // Numbers are limited after cleaning: the native limit would count the spaces of a pasted number.
  const isCounted = Boolean(format) || takesNumber
  const limit = rules?.maxLength ?? maxLength ?? Number.POSITIVE_INFINITY

  const change = (text: string) => {
    const selected = takeText(text)
    if (isLocked) return
    const next = withPlainQuotes(clean(text, selected))
    // A full field ignores another digit, and a number that is too long isn't cut to another one. It can be shortened.
    if (isCounted && next.length > limit && next.length >= current.length) return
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
