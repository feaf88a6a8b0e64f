import { useTranslation } from 'react-i18next'
import { Section, SelectField, TextField, type useForm } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { toLatinDigits } from '@/core/components/forms/textFormats'
import type { Translate } from '@/core/i18n/textKeys'
import { ROUTE_INTERNATIONALBENEFICIARY_CURRENCYLIST } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { type FieldSchema, getBeneficiaryRelationShipList } from '../../shared/beneficiaryFieldRules'
import type { Values } from '../details'

type Props = { form: ReturnType<typeof useForm<Values>>; fieldsSchema: FieldSchema[] }

const labelled = (label: string, { required }: FieldSchema, t: Translate) =>
  required ? label : t('moneyTransferBene.optionalField', { label })

/** What the beneficiary's country asks for beside name and account. */
export function OptionalAttributes({ form, fieldsSchema }: Props) {
  const { t } = useTranslation()
  return fieldsSchema.map((field) => {
    const { name, fieldsProps } = field
    const label = labelled(t(`moneyTransferBene.optionalAttributes.${name}`), field, t)
    if (name === 'beneficiaryRelationship')
      return <SelectField key={name} label={label} options={getBeneficiaryRelationShipList(t)} {...form.choice(name)} />
    const mobile = name === 'beneficiaryMobile' && {
      keyboardType: 'number-pad' as const,
      onChangeText: (text: string) => form.set(name, toLatinDigits(text).replace(/\D/g, '')),
    }
    return <TextField key={name} label={label} {...fieldsProps} {...form.text(name)} {...mobile} />
  })
}

export function AddressLines({
  form,
  fieldsSchema,
  optionalAttributes,
}: Props & { optionalAttributes: FieldSchema[] }) {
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
