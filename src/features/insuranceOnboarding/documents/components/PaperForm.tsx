import { useTranslation } from 'react-i18next'
import { DateField, SelectField, TextField, useForm } from '@/core/components'
import { toLatinDigits } from '@/core/components/forms/textFormats'
import { useTexts } from '@/core/i18n/useTexts'
import { bankDay, toDate } from '@/core/utils/dates'
import { formatEidNo } from '@/core/utils/texts'
import { type Frame, Step } from '../../shared/components/Step'
import { InsuranceInfoSheet, Picture } from '../../shared/components/pieces'
import { termOptions } from '../../shared/terms'
import { type PaperField, rulesOf } from '../papers'
import type { Paper } from '../state'

type Props = { frame: Frame; fields: PaperField[]; initial: Paper; handleNext: (paper: Paper) => void }

/** Lets the customer correct what was read from a document. */
export function PaperForm({ frame, fields, initial, handleNext }: Props) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.documentation')
  const form = useForm<Record<string, string>>(
    Object.fromEntries(fields.map(({ name }) => [name, initial[name] ?? ''])),
    Object.fromEntries(fields.map((field) => [field.name, rulesOf(field, initial[field.name])])),
    { keeps: false },
  )
  const input = ({ name, label: key, isDate, options, isEmiratesId }: PaperField) => {
    const label = w(`fields.${key}`)
    if (options) return <SelectField key={name} label={label} options={termOptions(options)} {...form.choice(name)} />
    if (isDate)
      return (
        <DateField
          key={name}
          label={label}
          {...form.choice(name)}
          value={toDate(form.values[name])}
          onChange={(day) => form.set(name, bankDay(day))}
        />
      )
    return (
      <TextField
        key={name}
        label={label}
        autoCorrect={false}
        format={isEmiratesId ? 'emiratesId' : undefined}
        {...form.text(name)}
        onChangeText={(text) => form.set(name, isEmiratesId ? formatEidNo(text) : toLatinDigits(text))}
      />
    )
  }
  return (
    <Step
      frame={frame}
      heading={w('editHeading')}
      intro={w('editDescription')}
      label={t('common.save')}
      onNext={form.submit(handleNext)}
    >
      {fields.map(input)}
      {fields.some(({ name }) => name === 'traffic_file_number') && (
        <InsuranceInfoSheet label={w('drivingLicence.findTrafficFile')} text={w('drivingLicence.trafficFileInfo')}>
          <Picture path="insurance/mobile/motor/traffic-file-card.png" height={200} />
        </InsuranceInfoSheet>
      )}
    </Step>
  )
}
