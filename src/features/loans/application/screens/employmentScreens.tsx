import { useState } from 'react'
import { loansAnalyticsParams, loansClickEvents } from '@/core/analytics/journeys'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { CheckField, type Option, RadioField, rules, useForm } from '@/core/components'
import { ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { DirhamField } from '@/features/applicant/fields'
import { ContainerWithCustomHeader } from '../../components/ContainerWithCustomHeader'
import { CompanySelect, ProfessionSelect, optionsOf } from '../../components/pickers'
import { amountOf, reject, useCapture } from '../../journey'
import { EMIRATI_MIN_SALARY, EXPAT_MIN_SALARY } from '../../loansConstants'
import { EMPLOYMENT, EMPLOYMENT_SITUATION } from '../../loansEnums'
import { rejectionTexts } from '../../offer/offerDecision'
import { useLoanTranslation } from '../../useLoanTranslation'
import { type Company, type Profession, submitEmploymentDetail } from '../state'
import { openStep, stepAfterEmployment, useCustomerDetail } from '../steps'

const { MONTHLY_SALARY, TOTAL_INCOME, PENSION, SELECTED_EMP_TYPE, SELECTED_EMPLOYER_CODE, SELECTED_EMPLOYER_NAME } =
  loansAnalyticsParams

/** Sends the employment; an income below the least ends the application. */
function useEmployment(leastIncome: number, employer: Company | null) {
  const lt = useLoanTranslation()
  const detail = useCustomerDetail()
  const { addEventParams } = useJourneyAnalytics()
  return useCapture(submitEmploymentDetail, (_, { salary, monthlyPensionAmount: pension = 0, employmentType }) => {
    addEventParams([
      { key: MONTHLY_SALARY, value: salary },
      { key: TOTAL_INCOME, value: salary + pension },
      { key: PENSION, value: pension },
      { key: SELECTED_EMP_TYPE, value: employmentType },
      { key: SELECTED_EMPLOYER_CODE, value: employer?.pkEmployerId ?? '' },
      { key: SELECTED_EMPLOYER_NAME, value: employer?.employerName ?? '' },
    ])
    if (salary + pension < leastIncome) reject(rejectionTexts(lt, 'exit'))
    else openStep(stepAfterEmployment(detail, employer))
  })
}

const works = (type: string) => type !== EMPLOYMENT.PENSIONER
const hasPension = (type: string) => type !== EMPLOYMENT.EMPLOYED

export function EmiratiEmploymentDetailCapture() {
  const lt = useLoanTranslation()
  const form = useForm(
    { type: EMPLOYMENT.EMPLOYED as string, employer: null as Company | null, salary: '', monthlyPensionAmount: '' },
    {
      employer: (employer, { type }) => works(type) && !employer && lt('labels.selectCompany'),
      salary: (salary, { type }) => works(type) && !amountOf(salary) && lt('labels.enterAmount'),
      monthlyPensionAmount: (pension, { type }) => hasPension(type) && !amountOf(pension) && lt('labels.enterAmount'),
    },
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
      <RadioField
        options={optionsOf<string>(lt, 'employment.types', Object.values(EMPLOYMENT))}
        {...form.choice('type')}
      />
      {works(type) && <CompanySelect {...form.choice('employer')} />}
      {works(type) && <DirhamField label={lt('labels.salary')} {...form.text('salary')} />}
      {hasPension(type) && <DirhamField label={lt('labels.pension')} {...form.text('monthlyPensionAmount')} />}
    </ContainerWithCustomHeader>
  )
}

export function EmploymentSituation({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const detail = useCustomerDetail()
  const { addEventParam } = useJourneyAnalytics()
  const [situation, setSituation] = useState('')
  const options: Option<string>[] = [
    { value: EMPLOYMENT_SITUATION.SAME_EMPLOYER, label: lt('labels.employmentIsSame'), text: detail.employerName },
    { value: EMPLOYMENT_SITUATION.DIFFERENT_EMPLOYER, label: lt('labels.newEmployer') },
  ]
  const next = () => {
    addEventParam(loansAnalyticsParams.SELECTED_EMPLOYMENT_SITUATION, situation)
    if (situation === EMPLOYMENT_SITUATION.DIFFERENT_EMPLOYER)
      navigation.navigate(ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE, { isEmployerChanged: true })
    else openStep(stepAfterEmployment({ ibanRequired: false, ...detail }))
  }
  return (
    <ContainerWithCustomHeader
      screenName="EXPAT_EMP_SITUATION"
      title={lt('employmentSituation.title')}
      progress={0.3}
      onBack={false}
      heading={lt('employmentSituation.currentWorkSituation')}
      intro={lt('employmentSituation.formDescription')}
      action={{
        label: lt('actions.continue'),
        onPress: next,
        disabled: !situation,
        analyticsId: loansClickEvents.EMPLOYMENT_SITUATION_SUBMIT,
      }}
    >
      <RadioField options={options} value={situation} onChange={setSituation} />
    </ContainerWithCustomHeader>
  )
}

export function ExpatEmploymentDetailCapture({ route }: ScreenProps<typeof ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE>) {
  const lt = useLoanTranslation()
  const { isEmployerChanged = false } = route.params
  const form = useForm(
    { employer: null as Company | null, profession: null as Profession | null, salary: '', probation: false },
    {
      employer: rules.required(lt('labels.selectCompany')),
      profession: rules.required(),
      salary: (salary) => !amountOf(salary) && lt('labels.enterAmount'),
    },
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
