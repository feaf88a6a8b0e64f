import { useTranslation } from 'react-i18next'
import { rules, TextField, useForm } from '@/core/components'
import type { About } from '@/core/navigation/answers'
import { EmirateField, inLatinLetters } from '../../shared/fields'

const noAddress = { flat: '', building: '', area: '', emirate: '' }
export type DeliveryAddress = typeof noAddress

/** The fields of an address in the UAE, and the form that validates them. */
export function useAddressFields(holder: About) {
  const { t } = useTranslation()
  const line = [rules.required(), inLatinLetters()]
  const form = useForm(
    noAddress,
    { flat: line, building: line, area: line, emirate: rules.required() },
    { keeps: holder },
  )
  const fields = (
    <>
      {(['flat', 'building', 'area'] as const).map((name) => (
        <TextField
          key={name}
          label={t(`codes.oza.efrOnboarding.deliveryDetails.${name}`)}
          maxLength={50}
          {...form.text(name)}
        />
      ))}
      <EmirateField label={t('codes.oza.efrOnboarding.deliveryDetails.emirate')} {...form.choice('emirate')} />
    </>
  )
  return { form, fields }
}
