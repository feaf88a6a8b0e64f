import { useTranslation } from 'react-i18next'
import { CheckField, PageFooter, rules, SelectField, TextField, useForm } from '@/core/components'
import { CountryCodeField } from '../fields'
import { getHaveNoTINReason, NOT_TAX_COUNTRIES, type TaxResidency } from './tax'
import '../texts'

export type TaxResidencyRules = {
  /** The maximum length of the tax number. */
  maxLength?: number
  /** Countries that are not offered. */
  without?: readonly string[]
  /** The reasons for having no tax number. With an empty list the number is required. */
  reasons?: { value: string; title: string; text?: string }[]
  /** The reason that needs an explanation. */
  explained?: string
}

export type TaxResidencyProps = TaxResidencyRules & {
  initial?: Partial<TaxResidency>
  /** Countries that are listed already. */
  taken?: readonly string[]
  onCountryChosen?: () => void
  onSave: (residency: TaxResidency) => void
}

/** The fields of one tax residency and its save function, for a page or a sheet. */
export function useTaxResidencyFields(props: TaxResidencyProps) {
  const { t } = useTranslation()
  const { initial = {}, maxLength = 24, without = NOT_TAX_COUNTRIES, reasons = getHaveNoTINReason(t) } = props
  const required = rules.required()
  const form = useForm(
    { code: '', taxNumber: '', hasNone: Boolean(initial.noTaxReason), noTaxReason: '', details: '', ...initial },
    {
      code: required,
      taxNumber: [
        (number, { hasNone }) => !hasNone && required(number, {}),
        rules.atMost(maxLength, initial.taxNumber),
      ],
      noTaxReason: (reason, { hasNone }) => hasNone && required(reason, {}),
      details: (details, { noTaxReason }) => noTaxReason === props.explained && required(details, {}),
    },
    { keeps: false },
  )
  const { hasNone, noTaxReason } = form.values
  const isExplained = noTaxReason === props.explained

  const chooseCountry = (code: string) => {
    form.set('code', code)
    props.onCountryChosen?.()
  }
  const toggle = (isTicked: boolean) => {
    form.set('hasNone', isTicked)
    form.set('taxNumber', '')
    form.set('noTaxReason', '')
  }
  const save = form.submit(({ code, taxNumber, details }) =>
    props.onSave({ code, taxNumber: taxNumber.trim(), noTaxReason, ...(isExplained && { details }) }),
  )

  const fields = (
    <>
      <CountryCodeField
        label={t('codes.casa.onboarding.taxResident.selectCountry')}
        without={without}
        taken={props.taken}
        {...form.choice('code')}
        onChange={chooseCountry}
      />
      <TextField
        label={t('codes.casa.onboarding.taxResident.taxIdLabel')}
        autoCapitalize="characters"
        autoCorrect={false}
        disabled={hasNone}
        {...form.text('taxNumber')}
      />
      {reasons.length > 0 && (
        <CheckField label={t('codes.casa.onboarding.taxResident.dontHavTXN')} value={hasNone} onChange={toggle} />
      )}
      {hasNone && (
        <SelectField
          label={t('codes.casa.onboarding.taxResident.tellUsWhy')}
          options={reasons.map(({ title, ...reason }) => ({ ...reason, label: title }))}
          {...form.choice('noTaxReason')}
        />
      )}
      {isExplained && <TextField label={t('applicant.tax.details')} maxLength={200} {...form.text('details')} />}
    </>
  )
  return { fields, action: { label: t('common.save'), onPress: save } }
}

/** The page body for one tax residency. */
export function TaxResidencyForm(props: TaxResidencyProps) {
  const { fields, action } = useTaxResidencyFields(props)
  return (
    <>
      {fields}
      <PageFooter action={action} />
    </>
  )
}
