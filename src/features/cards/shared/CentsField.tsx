import { TextField } from '@/core/components'
import type { CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { digitsOf } from '@/core/components/forms/textFormats'
import { formatCurrency } from '@/core/utils/amounts'

type Props = Omit<CustomTextInputProps, 'value' | 'onChangeText' | 'onChange'> & {
  value: number
  onChange: (amount: number) => void
}

/** The digits fill from the right: 1, 2, 3 is 1.23. */
const amountOfDigits = (typed: string) => Number(digitsOf(typed).slice(0, 11)) / 100

/** An amount in dirhams that is typed without its point. */
export const CentsField = ({ value, onChange, ...field }: Props) => (
  <TextField
    prefix="AED"
    keyboardType="number-pad"
    returnKeyType="done"
    {...field}
    value={value ? formatCurrency(value, 'AED') : ''}
    onChangeText={(typed) => onChange(amountOfDigits(typed))}
  />
)
