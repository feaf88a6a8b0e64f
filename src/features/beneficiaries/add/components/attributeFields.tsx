import { useTranslation } from 'react-i18next'
import { Section, TextField } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { ROUTE_INTERNATIONALBENEFICIARY_CURRENCYLIST } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import type { FieldSchema } from '../../shared/beneficiaryFieldRules'
import { type AttributesProps, labelled, OptionalAttributes } from '../../shared/fields'

type AddressProps = Pick<AttributesProps, 'form'> & {
  fieldsSchema: FieldSchema[]
  optionalAttributes: AttributesProps['fieldsSchema']
}

export function AddressLines({ form, fieldsSchema, optionalAttributes }: AddressProps) {
  const { t } = useTranslation()
  return (
    <Section title={t('moneyTransferBene.beneficiaryaddress')}>
      {fieldsSchema.map((field, at) => (
        <TextField
          key={field.name}
          label={labelled(t('moneyTransferBene.addressline', { lineno: at + 1 }), field, t)}
          {...field.fieldsProps}
          {...form.text(field.name)}
        />
      ))}
      <OptionalAttributes form={form} fieldsSchema={optionalAttributes} />
    </Section>
  )
}

type CurrencyProps = { value?: string; without?: string; onChange: (code: string) => void }

/** The currency of the beneficiary's account. */
export function CurrencyField({ value, without, onChange }: CurrencyProps) {
  const { t } = useTranslation()
  const { navigate } = useNavigation()
  return (
    <ChoiceField
      label={t('global.accountCurrency')}
      value={value}
      onPress={() => navigate(ROUTE_INTERNATIONALBENEFICIARY_CURRENCYLIST, { without, onSelect: onChange })}
    />
  )
}
