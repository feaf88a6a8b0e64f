import { useTranslation } from 'react-i18next'
import { Loaded, rules, Sheet, useForm } from '@/core/components'
import { EditIcon } from '@/core/components/icons/drawings'
import { ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { rulesOfCountry } from '@/features/beneficiaries/bankSearch/state'
import { BeneficiaryStatus, type CountryRules, QRCountry } from '@/features/beneficiaries/vocabulary'
import type { Payee } from '../../types'
import {
  addBeneValidations,
  BeneficiaryField,
  fieldLabel,
  isRoutingCode,
  personalDetailValidations,
} from './BeneficiaryField'
import '../../texts'

type Props = {
  beneficiary: Payee
  /** The bank's names of the fields to ask for. */
  names: string[]
  onSave: (values: Record<string, string>) => void
  onDismiss: () => void
}

const noRules: CountryRules = { code: '', name: '' }

/**
 * Asks for what the bank lacks about a beneficiary; it travels with the transfer. One who is still in the cooling period
 * is changed only with a one-time password, by the steps that added them.
 */
export function MissingFieldsDialog({ beneficiary, names, onSave, onDismiss }: Props) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const coolingPeriod = beneficiary.status === BeneficiaryStatus.IN_COOLING_PERIOD
  const country = useRead(rulesOfCountry, beneficiary.bankCountryISO ?? QRCountry.AE, { skip: coolingPeriod })
  const known = country.response ?? noRules
  const validations = { ...personalDetailValidations(known, t), ...addBeneValidations(known, t) }
  const rulesOf = (name: string) => validations[isRoutingCode(name, known) ? 'routingCode' : name] ?? []
  const form = useForm<Record<string, string>>(
    Object.fromEntries(names.map((name) => [name, String(beneficiary[name as keyof Payee] ?? '')])),
    Object.fromEntries(names.map((name) => [name, [rules.required(t('validation.cannotBeEmpty')), ...rulesOf(name)]])),
  )

  const editBene = () => {
    onDismiss()
    navigation.navigate(ROUTE_MANAGE_BENEFICIARIES_ADD_LANDING, { beneficiary })
  }
  const save = form.submit((values) => {
    onDismiss()
    onSave(values)
  })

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
      action={{ label: t('common.continue'), onPress: save, disabled: !country.response }}
    >
      <Loaded state={country}>
        {() => names.map((name) => <BeneficiaryField key={name} name={name} form={form} country={known} />)}
      </Loaded>
    </Sheet>
  )
}
