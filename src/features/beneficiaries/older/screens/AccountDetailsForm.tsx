import { useTranslation } from 'react-i18next'
import { Page, Section, SelectField, TextField, useForm } from '@/core/components'
import { IbanField } from '@/core/journey/numberFields'
import { finishJourney } from '@/core/navigation/navigationService'
import { type ROUTE_ADD_ACCOUNT_DETAILS, ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import type { Values } from '../../add/details'
import { kinds } from '../../add/kinds'
import { refuseIn } from '../../shared/errorMap'
import { lookInList } from '../../shared/useBeneficiaryOrders'
import { TransferType } from '../../shared/vocabulary'
import { backToList } from '../../shared/ways'
import { saveInternationalBene } from '../../state'
import {
  addFieldOnExchangeAccountType,
  EXCHANGE_HOUSE,
  type FormField,
  generateIntlBenePostRequest,
} from '../intlBeneFormBuilders'

export default function AccountDetailsForm({ route }: ScreenProps<typeof ROUTE_ADD_ACCOUNT_DETAILS>) {
  const { t } = useTranslation()
  const { kind, selectedCountry, searchResponse } = route.params
  const { bankName, ibanNumber, fullName } = searchResponse
  const fieldsFor = (values: Values) => addFieldOnExchangeAccountType(values.beneficiaryAccountType, selectedCountry, t)
  const preset: Partial<Values> = { accountNumber: ibanNumber, fullName }

  // The form contains all possible fields. Hidden ones are neither checked nor sent.
  const every = fieldsFor({ beneficiaryAccountType: EXCHANGE_HOUSE })
  const check = (id: string) => (value: string, values: Values) =>
    fieldsFor(values)
      .find((field) => field.id === id && !preset[id])
      ?.validation?.map((rule) => rule(value, values))
      .find(Boolean)
  const form = useForm<Values>(
    Object.fromEntries(every.map(({ id }) => [id, preset[id] ?? ''])),
    Object.fromEntries(every.map(({ id }) => [id, check(id)])),
    { keeps: `${selectedCountry.code} ${bankName} ${ibanNumber} ${fullName}` },
  )
  const fields = fieldsFor(form.values)

  const { sendWithCode } = useOrderWithCode(saveInternationalBene, {
    onSuccess: (beneficiaryData) =>
      finishJourney(ROUTE_MONEY_TRANSFER_BENEFICIARY_SUCCESS, {
        beneficiaryData,
        isQuickRemit: kind === TransferType.QUICK_REMIT,
      }),
    onError: refuseIn(form, t),
    lost: lookInList(),
  })
  const save = (values: Values) => {
    const shown = Object.fromEntries(fields.map(({ id }) => [id, values[id] ?? '']))
    sendWithCode({ data: generateIntlBenePostRequest(shown, route.params) })
  }

  const draw = ({ type, id, label, tip, options = [], inputType, length }: FormField) => {
    if (type === 'header') return <Section key={id} title={label} />
    if (type === 'bottomSheet') return <SelectField key={id} label={label} options={options} {...form.choice(id)} />
    const field = { label, disabled: Boolean(preset[id]), ...form.text(id) }
    if (type === 'iban') return <IbanField key={id} country={selectedCountry.code} {...field} />
    return <TextField key={id} tip={tip} keyboardType={inputType} maxLength={length} {...field} />
  }

  return (
    <Page
      title={t(kinds[kind].title)}
      progress={0.7}
      onExit={backToList}
      action={{ label: t('beneficiaryDetails.submit'), onPress: form.submit(save) }}
    >
      {fields.map(draw)}
    </Page>
  )
}
