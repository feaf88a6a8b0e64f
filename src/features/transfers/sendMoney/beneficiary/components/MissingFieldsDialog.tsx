import { useTranslation } from 'react-i18next'
import { Loaded, rules, Sheet, Skeleton, useForm } from '@/core/components'
import { EditIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import type { Translate } from '@/core/i18n/textKeys'
import { ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getCountryRules } from '@/features/beneficiaries/bankSearch/state'
import { BeneficiaryStatus, type CountryRules, QRCountry } from '@/features/beneficiaries/shared/vocabulary'
import { getValidObject } from '../../../shared/transferRequest'
import type { MissingFields, Payee } from '../../types'
import { addBeneValidations, isOptionalIn, isRoutingCode, personalDetailValidations } from '../validations'
import { BeneficiaryField, fieldLabel } from './BeneficiaryField'

type Props = {
  beneficiary: Payee
  /** What is wrong with each field, by the bank's names. */
  fields: MissingFields
  onSave: (values: Record<string, string>) => void
  onDismiss: () => void
}

const noRules: CountryRules = { code: '', name: '' }

/** As high as a field, with the gap above it. */
const placeholder = (_name: string, at: number) => ({ height: 60, marginTop: at && spacing.md })

const valueOf = (beneficiary: Payee, name: string) => String(beneficiary[name as keyof Payee] ?? '')

function missingBeneFieldValidations(
  { beneficiary, fields }: Pick<Props, 'beneficiary' | 'fields'>,
  country: CountryRules,
  t: Translate,
) {
  const validations = { ...personalDetailValidations(country, t), ...addBeneValidations(country, t) }
  const rulesOf = (name: string) => validations[isRoutingCode(name, country) ? 'routingCode' : name] ?? []
  // A value that the bank has refused can't be entered again.
  const unlessSame = (name: string) => (value: string) =>
    fields[name] === 'incorrect' &&
    value.trim() === valueOf(beneficiary, name) &&
    t('sendMoney.addBeneficiary.notAccepted')
  return Object.fromEntries(
    Object.keys(fields).map((name) => [
      name,
      [
        ...(isOptionalIn(country, name) ? [] : [rules.required(t('validation.cannotBeEmpty'))]),
        // The rules for a company's name differ, and the form may lack the account type.
        ...rulesOf(name).map((rule) => (value: string, typed: object) => rule(value, { ...beneficiary, ...typed })),
        unlessSame(name),
      ],
    ]),
  )
}

/**
 * Asks for the fields that the bank lacks about a beneficiary. They are sent with the transfer. During the cooling
 * period, a change needs a one-time password, so it opens the steps that add a beneficiary instead.
 */
export function MissingFieldsDialog({ beneficiary, fields, onSave, onDismiss }: Props) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const coolingPeriod = beneficiary.status === BeneficiaryStatus.IN_COOLING_PERIOD
  const country = useRead(getCountryRules, beneficiary.bankCountryISO ?? QRCountry.AE, { skip: coolingPeriod })
  const known = country.response ?? noRules
  const names = Object.keys(fields)
  const form = useForm<Record<string, string>>(
    Object.fromEntries(names.map((name) => [name, valueOf(beneficiary, name)])),
    missingBeneFieldValidations({ beneficiary, fields }, known, t),
    { keeps: false },
  )

  const editBene = () => {
    onDismiss()
    navigation.navigate(ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING, { beneficiary: { ...beneficiary, lacking: names } })
  }
  const handleUpdateBeneDetails = form.submit((values) => {
    onDismiss()
    onSave(getValidObject(values))
  })
  const renderMissingField = (name: string) => (
    <BeneficiaryField key={name} name={name} form={form} country={known} isOptional={isOptionalIn(known, name)} />
  )

  const sheet = { icon: <EditIcon />, title: t('sendMoney.addBeneficiary.missBeneModalHeading'), onDismiss }
  if (coolingPeriod)
    return (
      <Sheet
        {...sheet}
        text={t('sendMoney.addBeneficiary.kindlyUpdateDetails', {
          keys: names.map((name) => fieldLabel(name, t)).join(t('common.comma')),
        })}
        action={{ label: t('sendMoney.addBeneficiary.updateBeneBtn'), onPress: editBene }}
      />
    )
  return (
    <Sheet
      {...sheet}
      text={t('sendMoney.addBeneficiary.missBeneModalDesc', { name: beneficiary.fullName ?? beneficiary.nickname })}
      action={{ label: t('common.continue'), onPress: handleUpdateBeneDetails, disabled: !country.response }}
    >
      <Loaded state={country} skeleton={<Skeleton layout={names.map(placeholder)} />}>
        {() => names.map(renderMissingField)}
      </Loaded>
    </Sheet>
  )
}
