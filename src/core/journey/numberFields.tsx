import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { cardLengthOf, ibanLengthOf, isAbroad, validCardNumber, validIban } from './numberRules'
import './texts'

type Props = Omit<CustomTextInputProps, 'value' | 'onChangeText' | 'error' | 'format'> & {
  /** In one run, as it is sent. */
  value: string
  onChangeText: (value: string) => void
  /** What the bank has found; it goes before the field's own check. */
  error?: string | boolean
}

type CheckedProps = Props & Pick<CustomTextInputProps, 'format'> & { objection?: string; isFinal: boolean }

/** A number that is still being typed is not wrong yet: it is judged when it is whole, or when it is left. */
function CheckedField({ error, objection, isFinal, onFocus, onBlur, ...field }: CheckedProps) {
  const [isTyping, setIsTyping] = useState(false)
  return (
    <CustomTextInput
      {...field}
      error={error || ((isFinal || !isTyping) && objection) || false}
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

/** An IBAN with its country's letters. With `country` no other is taken, and its letters need not be typed. */
export function IbanField({ country, onChangeText, ...field }: Props & { country?: string }) {
  const { t } = useTranslation()
  const { value } = field
  const change = (text: string) => {
    const iban = text.replace(/^IBAN/, '')
    onChangeText(country && /^\d/.test(iban) ? country + iban : iban)
  }
  return (
    <CheckedField
      label={t('common.iban')}
      autoCapitalize="characters"
      // With room for the word that is often copied along.
      maxLength={LONGEST_IBAN + 'IBAN'.length}
      {...field}
      format="iban"
      onChangeText={change}
      objection={validIban(country)(value)}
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
      objection={validCardNumber()(field.value)}
      isFinal={field.value.length >= cardLengthOf(field.value)}
    />
  )
}
