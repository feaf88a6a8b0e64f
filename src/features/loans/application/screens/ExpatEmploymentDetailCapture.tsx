import { CheckField, rules, useForm } from '@/core/components'
import { ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { DirhamField } from '@/features/applicant/fields'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { amountOf } from '../../shared/journey'
import { EXPAT_MIN_SALARY } from '../../shared/loansConstants'
import { EMPLOYMENT } from '../../shared/loansEnums'
import { CompanySelect, ProfessionSelect } from '../../shared/pickers'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import type { Company, Profession } from '../state'
import { useEmployment } from '../useEmployment'
import { useApplicant } from '../steps'

export default function ExpatEmploymentDetailCapture({
  route,
}: ScreenProps<typeof ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE>) {
  const lt = useLoanTranslation()
  const applicant = useApplicant()
  const { isEmployerChanged = false } = route.params
  const form = useForm(
    { employer: null as Company | null, profession: null as Profession | null, salary: '', probation: false },
    {
      employer: rules.required(lt('labels.selectCompany')),
      profession: rules.required(),
      salary: (salary) => !amountOf(salary) && lt('labels.enterAmount'),
    },
    { keeps: applicant },
  )
  const { send, waiting } = useEmployment(EXPAT_MIN_SALARY, form.values.employer)
  const next = form.submit(({ employer, profession, salary, probation }) =>
    send({
      ...employer,
      employmentType: EMPLOYMENT.EMPLOYED,
      profession: profession ?? undefined,
      salary: amountOf(salary),
      probation,
      employerChanged: isEmployerChanged,
    }),
  )
  return (
    <ContainerWithCustomHeader
      title={lt('employmentSituation.title')}
      progress={0.4}
      heading={lt(isEmployerChanged ? 'employment.newTitle' : 'employment.title')}
      action={{ label: lt('actions.continue'), onPress: next, loading: waiting }}
    >
      <CompanySelect {...form.choice('employer')} />
      <ProfessionSelect {...form.choice('profession')} />
      <DirhamField label={lt('labels.salary')} {...form.text('salary')} />
      <CheckField label={lt('labels.probation')} {...form.choice('probation')} />
    </ContainerWithCustomHeader>
  )
}
