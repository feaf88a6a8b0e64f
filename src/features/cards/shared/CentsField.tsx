import { useTranslation } from 'react-i18next'
import { TextField } from '@/core/components'
import type { CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { useWholeNumber } from '@/core/components/forms/useWholeNumber'
import './texts'

type Props = Omit<CustomTextInputProps, 'value' | 'onChangeText' | 'onChange'> & {
  value: number
  onChange: (amount: number) => void
}

/** An amount in dirhams that is typed without a decimal point. */
export function CentsField({ value, onChange, tip, ...field }: Props) {
  const { t } = useTranslation()
  const [fils, type] = useWholeNumber(Math.round(value * 100), (typed) => onChange(typed / 100))
  return (
    <TextField
      prefix="AED"
      returnKeyType="done"
      {...field}
      placeholder="0.00"
      tip={[tip, t('productCreditCard.creditCards.centsTip')].filter(Boolean).join(' ')}
      format="fils"
      value={fils}
      onChangeText={type}
    />
  )
}
