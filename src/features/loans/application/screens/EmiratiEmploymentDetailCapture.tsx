import { RadioField, useForm } from '@/core/components'
import { DirhamField } from '@/features/applicant/fields'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { amountOf } from '../../shared/journey'
import { EMIRATI_MIN_SALARY } from '../../shared/loansConstants'
import { EMPLOYMENT } from '../../shared/loansEnums'
import { CompanySelect, optionsOf } from '../../shared/pickers'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import type { Company } from '../state'
import { useEmployment } from '../useEmployment'
import { useApplicant } from '../steps'

const works = (type: string) => type !== EMPLOYMENT.PENSIONER
const hasPension = (type: string) => type !== EMPLOYMENT.EMPLOYED

export default function EmiratiEmploymentDetailCapture() {
  const lt = useLoanTranslation()
  const applicant = useApplicant()
  const form = useForm(
    { type: EMPLOYMENT.EMPLOYED as string, employer: null as Company | null, salary: '', monthlyPensionAmount: '' },
    {
      employer: (employer, { type }) => works(type) && !employer && lt('labels.selectCompany'),
      salary: (salary, { type }) => works(type) && !amountOf(salary) && lt('labels.enterAmount'),
      monthlyPensionAmount: (pension, { type }) => hasPension(type) && !amountOf(pension) && lt('labels.enterAmount'),
    },
    { keeps: applicant },
  )
  const { type } = form.values
  const employer = works(type) ? form.values.employer : null
  const { send, waiting } = useEmployment(EMIRATI_MIN_SALARY, employer)
  const next = form.submit(({ salary, monthlyPensionAmount }) =>
    send({
      ...employer,
      employmentType: type,
      salary: works(type) ? amountOf(salary) : 0,
      monthlyPensionAmount: hasPension(type) ? amountOf(monthlyPensionAmount) : 0,
    }),
  )
  return (
    <ContainerWithCustomHeader
      screenName={hasPension(type) ? 'EMIRATI_GENERIC' : 'EMIRATI_EMPLOYED'}
      title={lt('employmentSituation.title')}
      progress={0.35}
      heading={lt('employment.title')}
      action={{ label: lt('actions.continue'), onPress: next, loading: waiting }}
    >
      <RadioField options={optionsOf(lt, 'employment.types', Object.values(EMPLOYMENT))} {...form.choice('type')} />
      {works(type) && <CompanySelect {...form.choice('employer')} />}
      {works(type) && <DirhamField label={lt('labels.salary')} {...form.text('salary')} />}
      {hasPension(type) && <DirhamField label={lt('labels.pension')} {...form.text('monthlyPensionAmount')} />}
    </ContainerWithCustomHeader>
  )
}
