/*
 * Asks a yes/no question through `RadioField`, with translated labels and boolean answers.
 */
import { useTranslation } from 'react-i18next'
import { RadioField } from '@/core/components'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'

type Props = FieldBoxProps & { label: string; value: boolean | ''; onChange: (answer: boolean) => void }

export function YesNoField({ value, ...field }: Props) {
  const { t } = useTranslation()
  const options = [
    { value: true, label: t('codes.casa.common.yes') },
    { value: false, label: t('codes.casa.common.no') },
  ]
  // Only '' means unanswered and becomes null; `false` is a real answer and must reach the field
  // as it is.
  return <RadioField options={options} value={value === '' ? null : value} {...field} />
}
