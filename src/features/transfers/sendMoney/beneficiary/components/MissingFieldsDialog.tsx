import { useTranslation } from 'react-i18next'
import { Loaded, rules, Sheet, useForm } from '@/core/components'
import { EditIcon } from '@/core/components/icons/drawings'
import { ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import type { Translate } from '@/core/utils/errorTexts'
import { getCountryRules } from '@/features/beneficiaries/bankSearch/state'
import { BeneficiaryStatus, type CountryRules, QRCountry } from '@/features/beneficiaries/vocabulary'
import { getValidObject } from '../../../transferRequest'
import type { Payee } from '../../types'
import { addBeneValidations, isOptionalIn, isRoutingCode, personalDetailValidations } from '../validations'
import { BeneficiaryField, fieldLabel } from './BeneficiaryField'
import '../../texts'

type Props = {
  beneficiary: Payee
  /** The bank's names of the fields to ask for. */
  names: string[]
  onSave: (values: Record<string, string>) => void
  onDismiss: () => void
}

const noRules: CountryRules = { code: '', name: '' }

function missingBeneFieldValidations(names: string[], country: CountryRules, t: Translate) {
  const validations = { ...personalDetailValidations(country, t), ...addBeneValidations(country, t) }
  const rulesOf = (name: string) => validations[isRoutingCode(name, country) ? 'routingCode' : name] ?? []
  return Object.fromEntries(
    names.map((name) => [
      name,
      isOptionalIn(country, name) ? rulesOf(name) : [rules.required(t('validation.cannotBeEmpty')), ...rulesOf(name)],
    ]),
  )
}

/**
 * Asks for what the bank lacks about a beneficiary; it travels with the transfer. One who is still in the cooling period
 * is changed only with a one-time password, by the steps that added them.
 */
export function MissingFieldsDialog({ beneficiary, names, onSave, onDismiss }: Props) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const coolingPeriod = beneficiary.status === BeneficiaryStatus.IN_COOLING_PERIOD
  const country = useRead(getCountryRules, beneficiary.bankCountryISO ?? QRCountry.AE, { skip: coolingPeriod })
  const known = country.response ?? noRules
  const form = useForm<Record<string, string>>(
    Object.fromEntries(names.map((name) => [name, String(beneficiary[name as keyof Payee] ?? '')])),
    missingBeneFieldValidations(names, known, t),
  )

  const editBene = () => {
    onDismiss()
    navigation.navigate(ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING, { beneficiary })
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
          keys: names.map((name) => fieldLabel(name, t)).join(t('sendMoney.comma')),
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
      <Loaded state={country}>{() => names.map(renderMissingField)}</Loaded>
    </Sheet>
  )
}
