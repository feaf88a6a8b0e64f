import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { Page, Sheet } from '@/core/components'
import { ROUTE_ONBOARDING_SELECT_BUSINESS_INDUSTRIES } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import type { ApiFailure } from '@/core/state/requestState'
import { useLazyRead } from '@/core/state/useOrder'
import { aed } from '@/core/utils/amounts'
import { setEmploymentDetails } from '@/features/casa/onboarding/employment/state'
import { useEfrCustomerDetails } from '../../faceCheck/state'
import { handleEFRError } from '../../shared/handleEFRError'
import { EmploymentField, useEmploymentDetailsForm } from '../components/EmploymentField'
import {
  employmentKinds,
  employmentRequestOf,
  getEmploymentStatus,
  EmploymentTypes,
  isInvalidEidData,
  passesCheck,
  refusesJob,
  SALARY_LIMITS,
} from '../onboardingEmploymentHelpers'
import {
  checkTadbeerEligibility,
  type EmploymentData,
  setCustomerInfo,
  useOnboardingEmploymentData,
  validateCustomerSalary,
} from '../state'
import { useSaveAllEmploymentData } from '../useSaveAllEmploymentData'

/** The form itself shows a refusal of the job. */
const checking = { onError: (error: ApiFailure) => refusesJob(error) || handleEFRError(error) }

/** The input may end in a decimal point. */
const amountOf = (typed: string) => typed && String(Number(typed))

export default function EnterEmploymentDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { fireEfrAdjustEvent, fireMoengageEvent, setEfrEventParams } = useEfrAnalytics()
  const stored = useOnboardingEmploymentData()
  const { efrCompanyName, efrDesignation } = useEfrCustomerDetails()
  const {
    fields = [],
    heading = '',
    subTitle = '',
    loadEvent = '',
    nextButtonEvent = '',
    moengageEvent = '',
  } = employmentKinds[stored.employmentType] ?? {}
  // An employee sees the identity authority's data, but can't change it.
  const official = Object.entries({ companyName: efrCompanyName, designation: efrDesignation }).filter(
    ([, value]) => stored.employmentType === EmploymentTypes.SALARIED && !isInvalidEidData(value),
  )
  const isFixed = (name: string) => official.some(([known]) => known === name)
  const form = useEmploymentDetailsForm(
    { ...stored, ...Object.fromEntries(official) },
    fields.filter((name) => !isFixed(name)),
  )
  const [unusual, setUnusual] = useState<EmploymentData>()
  const { saveAllEmploymentData, waiting } = useSaveAllEmploymentData()
  const tadbeer = useLazyRead(checkTadbeerEligibility, checking)
  const salary = useLazyRead(validateCustomerSalary, checking)
  useOnMount(() => fireEfrAdjustEvent(loadEvent))

  const goOn = (work: EmploymentData, isTadbeer = false) => {
    setUnusual(undefined)
    dispatch(setCustomerInfo({ isTadbeer }))
    setEfrEventParams([
      { key: ExtraEventParams.MONTHLY_SALARY, value: work.salary },
      { key: ExtraEventParams.EMPLOYMENT_STATUS, value: getEmploymentStatus(work.employmentType) },
      { key: ExtraEventParams.DESIGNATION, value: work.designation },
      {
        key: ExtraEventParams.IS_SALARY_TRANSFER,
        value: String(employmentRequestOf(work).employmentData.salaryTransferred),
      },
      { key: ExtraEventParams.MIN_ACCOUNT_BALANCE, value: work.approxBalToMaintain },
    ])
    fireEfrAdjustEvent(nextButtonEvent)
    fireMoengageEvent(moengageEvent)
    if (work.employmentType !== EmploymentTypes.SELF_EMPLOYED) return saveAllEmploymentData(work)
    dispatch(setEmploymentDetails(work))
    navigation.navigate(ROUTE_ONBOARDING_SELECT_BUSINESS_INDUSTRIES)
  }
  const submit = form.submit(async (typed) => {
    const work = {
      ...typed,
      salary: amountOf(typed.salary),
      annualIncome: amountOf(typed.annualIncome),
      approxBalToMaintain: amountOf(typed.approxBalToMaintain),
    }
    if (work.employmentType !== EmploymentTypes.SALARIED) return goOn(work)
    if (Number(work.salary) < SALARY_LIMITS.least) {
      const isTadbeer = passesCheck(await tadbeer.send({ companyName: work.companyName }))
      if (isTadbeer) return goOn({ ...work, isSalaryTransferred: true }, true)
      if (isTadbeer === undefined) return
      return form.refuse(
        'salary',
        t('codes.oza.efrOnboarding.employmentInfo.salaryTooLow', { amount: aed(SALARY_LIMITS.least) }),
      )
    }
    const isUsual = passesCheck(await salary.send({ salary: work.salary, designation: work.designation }))
    if (isUsual !== undefined) return isUsual ? goOn(work) : setUnusual(work)
  })

  return (
    <Page
      title={heading && t(heading)}
      progress={0.3}
      heading={subTitle && t(subTitle)}
      action={{
        label: t('codes.oza.efrOnboarding.nextButtonLabel'),
        onPress: submit,
        loading: waiting || tadbeer.waiting || salary.waiting,
      }}
    >
      {fields.map((name) => (
        <EmploymentField key={name} name={name} form={form} isFixed={isFixed(name)} />
      ))}
      <Sheet
        visible={Boolean(unusual)}
        onDismiss={() => setUnusual(undefined)}
        title={t('codes.oza.efrOnboarding.employmentInfo.unusualTitle')}
        text={t('codes.oza.efrOnboarding.employmentInfo.unusualText', {
          amount: aed(Number(form.values.salary)),
        })}
        secondary={{ label: t('common.edit'), onPress: () => setUnusual(undefined) }}
        action={{
          label: t('codes.oza.efrOnboarding.documents.preview.confirm'),
          onPress: () => unusual && goOn(unusual),
        }}
      />
    </Page>
  )
}
