import { useLayoutEffect, useRef, useState } from 'react'
import { useIsInputLocked } from '@/core/navigation/inputLock'
import { changeAmount, type TypedAmount } from './amountText'
import type { CustomTextInputProps } from './CustomTextInput'
import { cleanNumber, type TextFormat, textFormats, withoutPrefix, withPlainMarks } from './textFormats'
import { useCursor } from './useCursor'

export const numberKeyboards = ['number-pad', 'numeric', 'decimal-pad', 'phone-pad', 'numbers-and-punctuation']

type Options = Pick<
  CustomTextInputProps,
  'value' | 'defaultValue' | 'onChangeText' | 'format' | 'keyboardType' | 'prefix' | 'maxLength'
>

/** The value of a text field and how it is shown. Input is cleaned for the field's format or keyboard. */
export function useTypedText({
  value,
  defaultValue = '',
  onChangeText,
  format,
  keyboardType = 'default',
  prefix,
  maxLength,
}: Options) {
  const [ownValue, setOwnValue] = useState(defaultValue)
  const rules: TextFormat | undefined = format && textFormats[format]
  const takesNumber = numberKeyboards.includes(keyboardType)
  const given = value ?? ownValue
  // Some forms keep the formatted text.
  const current = rules ? rules.clean(given, given) : given
  const shown = rules ? rules.show(current) : current
  const { takeText, ...cursor } = useCursor(shown)
  const isLocked = useIsInputLocked()

  const amount = useRef<TypedAmount>(undefined)
  const clean = (text: string, before: string, { added, replaced }: ReturnType<typeof takeText>) => {
    if (rules?.decimals !== undefined) {
      amount.current = changeAmount(cleanNumber(text), before, rules.decimals, amount.current, replaced)
      return amount.current.value
    }
    if (rules) return rules.clean(text, before)
    // Keyboards and the clipboard add a space after an email address.
    if (keyboardType === 'email-address') return text.trim()
    if (!takesNumber) return text
    // After a deletion a leading 0 stays: the customer may want to type another digit before it.
    return added ? withoutPrefix(cleanNumber(text), prefix) : cleanNumber(text)
  }

  // Numbers are limited after cleaning: the native limit would count the spaces of a pasted number.
  const isCounted = Boolean(format) || takesNumber
  const limit = rules?.maxLength ?? maxLength ?? Number.POSITIVE_INFINITY

  // A busy phone reports several changes at once, before the field is rendered again.
  const reported = useRef<string>(undefined)
  useLayoutEffect(() => {
    reported.current = undefined
  })

  const change = (text: string) => {
    const edit = takeText(text)
    if (isLocked) return
    // If the whole text is replaced, the old one must not stay, even if the new one is refused.
    const isReplaced = edit.replaced?.start === 0 && edit.replaced.end === shown.length
    const latest = reported.current ?? current
    const before = isReplaced ? '' : latest
    const typed = withPlainMarks(clean(text, rules ? rules.show(before) : before, edit))
    // A full field ignores another digit, and a pasted number isn't cut to another one. A value that was too long from
    // the start can be shortened.
    const next = isCounted && typed.length > limit && typed.length >= before.length ? before : typed
    if (next === latest) return
    reported.current = next
    setOwnValue(next)
    onChangeText?.(next)
  }
  /** Clears the field, even while a request locks the input. */
  const clear = () => {
    takeText('')
    setOwnValue('')
    onChangeText?.('')
  }

  // The bank's rules set some lengths. If one comes as text, Android's own field would crash the app.
  const nativeMaxLength = isCounted ? undefined : Number(maxLength) || undefined
  return { current, shown, change, clear, ...cursor, nativeMaxLength }
}
