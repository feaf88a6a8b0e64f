import { useTranslation } from 'react-i18next'
import { DateField, RadioField, rules, TextField, useForm } from '@/core/components'
import type { ROUTE_KYC_EDIT_EIDA } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { bankDay, bankToday, toDate } from '@/core/utils/dates'
import { CountryCodeField } from '@/features/applicant/fields'
import { KycQuestionLayout } from '../components/KycQuestionLayout'
import { documentKinds, type Field, isDay, labelOf, requiredFields } from '../documentKinds'
import { isNewEmiratesId, residenceFields } from '../profile'

export default function EditKycOcrData({ navigation, route }: ScreenProps<typeof ROUTE_KYC_EDIT_EIDA>) {
  const { kind, ocrData } = route.params
  const { t } = useTranslation()
  const { uploadType, fields: all, review } = documentKinds[kind]
  const isOlderCard = uploadType === 'EIDA' && !isNewEmiratesId(ocrData)
  const fields = all.filter((field) => !isOlderCard || !residenceFields.includes(field))
  const form = useForm(
    Object.fromEntries(fields.map((field) => [field, ocrData[field] ?? ''])) as Record<Field, string>,
    Object.fromEntries(requiredFields.map((field) => [field, rules.required()])),
    { keeps: false },
  )
  const fieldOf = (field: Field) => {
    const label = t(`codes.oza.efrOnboarding.documents.preview.title.${labelOf(kind, field)}`)
    const choice = { label, ...form.choice(field) }
    if (field === 'nationalityCode') return <CountryCodeField key={field} {...choice} />
    if (field === 'gender')
      return (
        <RadioField
          key={field}
          {...choice}
          options={[
            { value: 'Male', label: t('codes.oza.efrOnboarding.documents.preview.male') },
            { value: 'Female', label: t('codes.oza.efrOnboarding.documents.preview.female') },
          ]}
        />
      )
    if (!isDay(field)) {
      const isCardNumber = labelOf(kind, field) === 'idNumber'
      return (
        <TextField
          key={field}
          label={label}
          maxLength={80}
          format={isCardNumber ? 'emiratesId' : undefined}
          {...form.text(field)}
        />
      )
    }
    return (
      <DateField
        key={field}
        {...choice}
        value={toDate(choice.value)}
        maximumDate={field === 'expiry_date' ? undefined : bankToday()}
        onChange={(day) => form.set(field, bankDay(day))}
      />
    )
  }
  return (
    <KycQuestionLayout
      step={kind}
      title={t(`codes.kyc.documents.${kind}`)}
      heading={t('codes.kyc.editDocument')}
      action={{
        label: t('common.save'),
        onPress: form.submit((editedOCRData) => navigation.popTo(review, { editedOCRData })),
      }}
    >
      {fields.map(fieldOf)}
    </KycQuestionLayout>
  )
}
