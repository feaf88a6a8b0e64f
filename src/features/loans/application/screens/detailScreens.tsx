import { useState } from 'react'
import { Loader, RadioField, Section, TextField, rules, useForm } from '@/core/components'
import { digitsOf } from '@/core/components/forms/textFormats'
import { ReviewList } from '@/core/journey/ReviewList'
import { IbanField } from '@/core/journey/numberFields'
import { validIban } from '@/core/journey/numberRules'
import { ROUTE_LOANS_CONFIGURE_OFFER } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { isValidMobileNo } from '@/core/utils/validators'
import { MobileField } from '@/features/applicant/fields'
import { ContainerWithCustomHeader } from '../../components/ContainerWithCustomHeader'
import { BankSelect, optionsOf } from '../../components/pickers'
import { useCapture, useLoanJourney } from '../../journey'
import { useLoanTranslation } from '../../useLoanTranslation'
import {
  type UaeBank,
  checkCustomerReference,
  submitAccountDetail,
  submitCustomerReference,
  submitPersonalDetail,
} from '../state'
import { openStep, stepAfterAccount, stepAfterPersonalDetail, useCustomerDetail } from '../steps'

export function PersonalDetail() {
  const lt = useLoanTranslation()
  const detail = useCustomerDetail()
  const { dndCheck } = useLoanJourney()
  const form = useForm(
    { email: detail.email ?? '', maritalStatus: '', dependants: '0' },
    { email: [rules.required(), rules.email()], maritalStatus: rules.required(), dependants: rules.required() },
  )
  const { send, waiting } = useCapture(submitPersonalDetail, () => openStep(stepAfterPersonalDetail(detail)))
  const next = form.submit((values) => send({ ...values, dependants: Number(values.dependants), dndCheck }))
  return (
    <ContainerWithCustomHeader
      title={lt('personalDetail.screenTitle')}
      progress={0.25}
      heading={lt('personalDetail.title')}
      action={{ label: lt('actions.continue'), onPress: next, loading: waiting }}
    >
      <TextField
        label={lt('labels.email')}
        keyboardType="email-address"
        autoCapitalize="none"
        tip={lt('tips.email')}
        {...form.text('email')}
      />
      <RadioField
        label={lt('labels.maritalStatus')}
        options={optionsOf(lt, 'maritalStatus', ['SINGLE', 'MARRIED', 'OTHER'])}
        {...form.choice('maritalStatus')}
      />
      <TextField
        label={lt('labels.dependants')}
        keyboardType="number-pad"
        maxLength={2}
        {...form.text('dependants')}
        onChangeText={(text) => form.set('dependants', digitsOf(text))}
      />
    </ContainerWithCustomHeader>
  )
}

export function AccountDetailCapture() {
  const lt = useLoanTranslation()
  const detail = useCustomerDetail()
  const form = useForm(
    { bank: null as UaeBank | null, iban: '' },
    {
      bank: rules.required(),
      iban: [
        rules.required(),
        validIban('AE'),
        (iban, { bank }) => bank && iban.slice(4, 7) !== bank.uaeftsCode && lt('accountDetail.otherBank'),
      ],
    },
  )
  const { send, waiting } = useCapture(submitAccountDetail, () => openStep(stepAfterAccount(detail)))
  const next = form.submit(({ bank, iban }) => send({ uaeftsCode: bank?.uaeftsCode, iban }))
  return (
    <ContainerWithCustomHeader
      title={lt('accountDetail.screenTitle')}
      progress={0.5}
      heading={lt('accountDetail.title')}
      intro={lt('accountDetail.description')}
      action={{ label: lt('actions.continue'), onPress: next, loading: waiting }}
    >
      <BankSelect {...form.choice('bank')} />
      <IbanField country="AE" {...form.text('iban')} />
    </ContainerWithCustomHeader>
  )
}

export function ReferenceDetail({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const status = useRead(checkCustomerReference)
  const [namesAnother, setNamesAnother] = useState(false)
  const form = useForm(
    { name: '', mobileNumber: '', relationship: '' },
    {
      name: rules.required(),
      mobileNumber: (number) => !isValidMobileNo(number) && lt('labels.invalidMobile'),
      relationship: rules.required(),
    },
  )
  const toOffer = () => navigation.navigate(ROUTE_LOANS_CONFIGURE_OFFER)
  const { send, waiting } = useCapture(submitCustomerReference, toOffer)
  const known = !namesAnother && status.response?.referenceName
  const isAsking = status.loading && !status.response
  const save = form.submit((values) => send({ ...values, mobileNumber: `971${values.mobileNumber}` }))
  return (
    <ContainerWithCustomHeader
      title={lt('reference.screenTitle')}
      progress={0.65}
      heading={lt('reference.title')}
      intro={lt('reference.description')}
      action={!isAsking && { label: lt('actions.seeOffer'), onPress: known ? toOffer : save, loading: waiting }}
    >
      {isAsking && <Loader />}
      {!isAsking && known && (
        <ReviewList rows={[{ label: lt('labels.fullName'), value: known, onEdit: () => setNamesAnother(true) }]} />
      )}
      {!isAsking && !known && (
        <Section>
          <TextField label={lt('labels.fullName')} maxLength={60} {...form.text('name')} />
          <MobileField label={lt('labels.mobileNumber')} {...form.text('mobileNumber')} />
          <RadioField
            label={lt('labels.relationship')}
            options={optionsOf(lt, 'relationship', ['FAMILY', 'FRIEND', 'COLLEAGUE'])}
            {...form.choice('relationship')}
          />
        </Section>
      )}
    </ContainerWithCustomHeader>
  )
}
