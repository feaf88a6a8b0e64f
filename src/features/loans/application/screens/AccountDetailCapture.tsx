import { rules, useForm } from '@/core/components'
import { IbanField } from '@/core/journey/numberFields'
import { validIban } from '@/core/journey/numberRules'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { useCapture } from '../../shared/journey'
import { BankSelect } from '../../shared/pickers'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { submitAccountDetail, type UaeBank } from '../state'
import { openStep, stepAfterAccount, useApplicant, useCustomerDetail } from '../steps'

export default function AccountDetailCapture() {
  const lt = useLoanTranslation()
  const applicant = useApplicant()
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
    { keeps: applicant },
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
