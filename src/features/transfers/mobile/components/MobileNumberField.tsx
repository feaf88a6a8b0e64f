import { useTranslation } from 'react-i18next'
import { TextField } from '@/core/components'
import type { CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { checkMobileNumberValid, DIGITS, UAE_PREFIX } from '../numbers'

/** The nine digits of a UAE mobile number. Input that can't belong to one is rejected. */
export function MobileNumberField({ value = '', onChangeText, ...field }: CustomTextInputProps) {
  const { t } = useTranslation()
  const change = (text: string) => {
    const isDeletion = text.length > 1 && value.endsWith(text)
    if (!checkMobileNumberValid(text)) onChangeText?.(text)
    // The old number must not stay if another was to replace it.
    else if (text.length <= value.length && !isDeletion) onChangeText?.('')
  }
  return (
    <TextField
      label={t('moneyTransfer.m2m.signInFlow.inputLabel')}
      prefix={UAE_PREFIX}
      keyboardType="number-pad"
      maxLength={DIGITS}
      {...field}
      value={value}
      onChangeText={change}
    />
  )
}
