import { useTranslation } from 'react-i18next'
import { TextField } from '@/core/components'
import type { CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { digitsOf } from '@/core/components/forms/textFormats'
import { formatCurrency } from '@/core/utils/amounts'
import './texts'

type Props = Omit<CustomTextInputProps, 'value' | 'onChangeText' | 'onChange'> & {
  value: number
  onChange: (amount: number) => void
}

/** Digits are entered from the right: 1, 2, 3 becomes 1.23. */
const amountOfDigits = (typed: string) => Number(digitsOf(typed).slice(0, 11)) / 100

/** An amount in dirhams that is typed without a decimal point. */
export function CentsField({ value, onChange, tip, ...field }: Props) {
  const { t } = useTranslation()
  return (
    <TextField
      prefix="AED"
      keyboardType="number-pad"
      returnKeyType="done"
      {...field}
      placeholder="0.00"
      tip={[tip, t('productCreditCard.creditCards.centsTip')].filter(Boolean).join(' ')}
      value={value ? formatCurrency(value, 'AED') : ''}
      onChangeText={(typed) => onChange(amountOfDigits(typed))}
    />
  )
}
