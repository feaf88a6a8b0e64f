import { useTranslation } from 'react-i18next'
import { SelectField } from '@/core/components'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { purposeId, purposeText } from '../../shared/choices'
import type { Purpose } from '../../shared/vocabulary'

/** `value` is a `purposeId`. */
type Props = FieldBoxProps & { purposes?: Purpose[]; value: string; onChange: (id: string) => void }

export function PurposeOfPaymentSelect({ purposes = [], ...field }: Props) {
  const { t } = useTranslation()
  const options = purposes.map((purpose) => ({ value: purposeId(purpose), label: purposeText(purpose, t) ?? '' }))
  return <SelectField label={t('moneyTransfer.paymentFor')} options={options} {...field} />
}
