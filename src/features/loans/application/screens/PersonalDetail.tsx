import { RadioField, rules, TextField, useForm } from '@/core/components'
import { digitsOf } from '@/core/components/forms/textFormats'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { useCapture, useLoanJourney } from '../../shared/journey'
import { optionsOf } from '../../shared/pickers'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { submitPersonalDetail } from '../state'
import { openStep, stepAfterPersonalDetail, useApplicant, useCustomerDetail } from '../steps'

export default function PersonalDetail() {
  const lt = useLoanTranslation()
  const applicant = useApplicant()
  const detail = useCustomerDetail()
  const { dndCheck } = useLoanJourney()
  const form = useForm(
    { email: detail.email ?? '', maritalStatus: '', dependants: '0' },
    { email: [rules.required(), rules.email()], maritalStatus: rules.required(), dependants: rules.required() },
    { keeps: applicant },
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
