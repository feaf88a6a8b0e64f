import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Section, Sheet } from '@/core/components'
import { CountryMark } from '@/core/lists/CountryCard'
import { AddButton, AddedItem } from '../AddedItem'
import { countryEntry } from '../countries'
import { CountryCodeField } from '../fields'
import { type TaxResidencyProps, type TaxResidencyRules, useTaxResidencyFields } from './TaxResidencyForm'
import { describeTaxNumber, type TaxResidency } from './tax'
import '../texts'

type CountryItemProps = { code: string; text?: string; onPress?: () => void; onDelete: () => void; testID?: string }

export const CountryItem = ({ code, ...item }: CountryItemProps) => (
  <AddedItem left={<CountryMark code={code} size={30} />} title={countryEntry(code).title} {...item} />
)

export function ResidencySheet({ onDismiss, ...form }: TaxResidencyProps & { onDismiss: () => void }) {
  const { t } = useTranslation()
  const { fields, action } = useTaxResidencyFields(form)
  return (
    <Sheet visible onDismiss={onDismiss} title={t('codes.casa.onboarding.taxResident.heading')} action={action}>
      <Section>{fields}</Section>
    </Sheet>
  )
}

type Props = TaxResidencyRules & { value: readonly TaxResidency[]; onChange: (list: TaxResidency[]) => void }

/** An editable list of tax residencies. Each one is added and changed in a sheet. */
export function TaxResidencies({ value, onChange, ...rules }: Props) {
  const { t } = useTranslation()
  const [edited, setEdited] = useState<number>()
  const others = (at: number) => value.filter((_, other) => other !== at)
  const save = (at: number, residency: TaxResidency) => {
    setEdited(undefined)
    onChange([...value.slice(0, at), residency, ...value.slice(at + 1)])
  }
  return (
    <Section gap="sm">
      {value.map((residency, at) => (
        <CountryItem
          key={residency.code}
          code={residency.code}
          text={describeTaxNumber(t, residency)}
          onPress={() => setEdited(at)}
          onDelete={() => onChange(others(at))}
        />
      ))}
      <AddButton
        label={t('codes.casa.onboarding.taxResident.addAnotherTaxDetails')}
        onPress={() => setEdited(value.length)}
      />
      {edited !== undefined && (
        <ResidencySheet
          {...rules}
          initial={value[edited]}
          taken={others(edited).map(({ code }) => code)}
          onSave={(residency) => save(edited, residency)}
          onDismiss={() => setEdited(undefined)}
        />
      )}
    </Section>
  )
}

/** An editable list of the country codes from which money is expected. */
export function RemittanceCountries({
  value,
  onChange,
}: {
  value: readonly string[]
  onChange: (codes: string[]) => void
}) {
  const { t } = useTranslation()
  return (
    <Section gap="sm">
      {value.map((code) => (
        <CountryItem key={code} code={code} onDelete={() => onChange(value.filter((other) => other !== code))} />
      ))}
      <CountryCodeField
        label={t('codes.casa.onboarding.inwardRemittance.addAnotherCountry')}
        without={['AE']}
        taken={value}
        value=""
        onChange={(code) => onChange([...value, code])}
      />
    </Section>
  )
}
