import { useState } from 'react'
import { Loader, RadioField, rules, Section, TextField, useForm } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_LOANS_CONFIGURE_OFFER } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { isValidMobileNo } from '@/core/utils/validators'
import { MobileField } from '@/features/applicant/fields'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { useCapture } from '../../shared/journey'
import { optionsOf } from '../../shared/pickers'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { checkCustomerReference, submitCustomerReference } from '../state'
import { useApplicant } from '../steps'

export default function ReferenceDetail({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const applicant = useApplicant()
  const status = useRead(checkCustomerReference)
  const form = useForm(
    { name: '', mobileNumber: '', relationship: '' },
    {
      name: rules.required(),
      mobileNumber: (number) => !isValidMobileNo(number) && lt('labels.invalidMobile'),
      relationship: rules.required(),
    },
    { keeps: applicant },
  )
  const [namesAnother, setNamesAnother] = useState(Boolean(form.values.name))
  const toOffer = () => navigation.navigate(ROUTE_LOANS_CONFIGURE_OFFER)
  const { send, waiting } = useCapture(submitCustomerReference, toOffer)
  const known = !namesAnother && status.response?.referenceName
  const isLoading = status.loading && !status.response
  const save = form.submit((values) => send({ ...values, mobileNumber: `971${values.mobileNumber}` }))
  return (
    <ContainerWithCustomHeader
      title={lt('reference.screenTitle')}
      progress={0.65}
      heading={lt('reference.title')}
      intro={lt('reference.description')}
      action={!isLoading && { label: lt('actions.seeOffer'), onPress: known ? toOffer : save, loading: waiting }}
    >
      {isLoading && <Loader />}
      {!isLoading && known && (
        <ReviewList rows={[{ label: lt('labels.fullName'), value: known, onEdit: () => setNamesAnother(true) }]} />
      )}
      {!isLoading && !known && (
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
