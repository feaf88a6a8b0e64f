import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { cardLengthOf, ibanLengthOf, isAbroad, validCardNumber, validIban } from './numberRules'
import './texts'

type Props = Omit<CustomTextInputProps, 'value' | 'onChangeText' | 'error' | 'format'> & {
  /** Without spaces, as it is sent. */
  value: string
  onChangeText: (value: string) => void
  /** An error from the bank. It takes precedence over the field's own check. */
  error?: string | boolean
}

type CheckedProps = Props & Pick<CustomTextInputProps, 'format'> & { ownError?: string; isFinal: boolean }

/** Shows its own error only once the number is complete, or the field has lost focus. */
function CheckedField({ error, ownError, isFinal, onFocus, onBlur, ...field }: CheckedProps) {
  const [isTyping, setIsTyping] = useState(false)
  return (
    <CustomTextInput
      {...field}
      error={error || ((isFinal || !isTyping) && ownError) || false}
      onFocus={(event) => {
        setIsTyping(true)
        onFocus?.(event)
      }}
      onBlur={(event) => {
        setIsTyping(false)
        onBlur?.(event)
      }}
    />
  )
}

const LONGEST_IBAN = 34

/**
 * An IBAN with its country code. With `country`, no other country is valid, and its code is added automatically. For the
 * UAE the keyboard has only digits.
 */
export function IbanField({ country, onChangeText, ...field }: Props & { country?: string }) {
  const { t } = useTranslation()
  const { value } = field
  const hasDigitsOnly = country === 'AE'
  const change = (text: string) => {
    const iban = text.replace(/^IBAN/, '')
    // Half a country code, left after a deletion, couldn't be completed with digits.
    const number = hasDigitsOnly ? iban.replace(/^(AE?|E)(?=\d|$)/, '') : iban
    onChangeText(country && /^\d/.test(number) ? country + number : number)
  }
  return (
    <CheckedField
      label={t('common.iban')}
      autoCapitalize="characters"
      {...(hasDigitsOnly && { keyboardType: 'number-pad', placeholder: country })}
      // A pasted IBAN often starts with the word "IBAN".
      maxLength={LONGEST_IBAN + 'IBAN'.length}
      {...field}
      format="iban"
      onChangeText={change}
      ownError={validIban(country)(value)}
      isFinal={isAbroad(value, country) || value.length >= (ibanLengthOf(value) ?? LONGEST_IBAN)}
    />
  )
}

/** The number of a card of any bank. */
export function CardNumberField(field: Props) {
  const { t } = useTranslation()
  return (
    <CheckedField
      label={t('journey.number.card')}
      autoComplete="cc-number"
      {...field}
      format="card"
      maxLength={cardLengthOf(field.value)}
      ownError={validCardNumber()(field.value)}
      isFinal={field.value.length >= cardLengthOf(field.value)}
    />
  )
}
