import { useTranslation } from 'react-i18next'
import { TextField } from '@/core/components'
import type { CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { checkMobileNumberValid, DIGITS, UAE_PREFIX } from '../numbers'

/** The nine digits of a UAE mobile number. Input that can't belong to one is rejected. */
export function MobileNumberField({ onChangeText, ...field }: CustomTextInputProps) {
  const { t } = useTranslation()
  return (
    <TextField
      label={t('moneyTransfer.m2m.signInFlow.inputLabel')}
      prefix={UAE_PREFIX}
      keyboardType="number-pad"
      maxLength={DIGITS}
      {...field}
      onChangeText={(text) => checkMobileNumberValid(text) || onChangeText?.(text)}
    />
  )
}
