import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { CheckField, Page, Sheet, TextField } from '@/core/components'
import { WarningIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_CASA_ONBOARDING_BUSINESS_DETAILS,
  ROUTE_CASA_ONBOARDING_MONTHLY_OTHER_INCOME,
  ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLazyRead } from '@/core/state/useOrder'
import { formatNumber } from '@/core/utils/amounts'
import { EmploymentTypeValues } from '@/features/applicant/employment/employmentTypes'
import { DirhamField } from '@/features/applicant/fields'
import { customerMoreInfoSelector } from '../../customerRecord'
import { useCasaCommonSave, useStep } from '../../useStep'
import { BalanceAndOtherIncomeSection } from '../components/BalanceAndOtherIncomeSection'
import { detailsEventsOf, getActualValue, getDataToSave, getTitles, validateInputs } from '../employmentRules'
import { employmentInfoSelector, salaryCheck, setEmploymentDetails, setGoldCustomer } from '../state'
import { useEmploymentForm } from '../useEmploymentForm'

export default function EmploymentDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const stored = useAppSelector(employmentInfoSelector)
  const { isOzaApp } = useAppSelector(customerMoreInfoSelector)
  const { businessType } = stored
  const events = detailsEventsOf(businessType)
  const step = useStep('EmploymentDetails', 'WorkDetails', {
    adjustEventName: events.start,
    gaEventName: 'CASA_WorkInfo_WorkDetails_PageLoaded',
  })
  const { form, asked } = useEmploymentForm(stored, isOzaApp)
  const { saveInfo, waiting } = useCasaCommonSave(step, () =>
    navigation.navigate(ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION),
  )
  const [isConfirming, setIsConfirming] = useState(false)
  const { heading, subTitle } = getTitles(businessType, t)

  const goOn = () => {
    setIsConfirming(false)
    dispatch(setEmploymentDetails(form.values))
    dispatch(setGoldCustomer(validateInputs(businessType, form.values, isOzaApp).isGoldEligible))
    if (businessType === EmploymentTypeValues.SELF_EMPLOYED) navigation.navigate(ROUTE_CASA_ONBOARDING_BUSINESS_DETAILS)
    else saveInfo(getDataToSave({ ...stored, ...form.values }, isOzaApp))
    step.logAnalyticEvents({ adjustEventName: events.end, gaEventName: 'CASA_WorkInfo_WorkDetails_Next' })
  }
  // The applicant confirms the salary if the bank finds it implausible or the check fails.
  const check = useLazyRead(salaryCheck, {
    onSuccess: ({ isValid }) => (isValid === false ? setIsConfirming(true) : goOn()),
    onError: () => setIsConfirming(true),
    onUnheard: () => setIsConfirming(true),
  })
  const next = form.submit(({ salary, designation }) =>
    asked.salary ? check.send({ salary: getActualValue(salary), designation }) : goOn(),
  )

  return (
    <Page
      title={heading}
      progress={0.25}
      heading={subTitle}
      action={{ label: t('codes.casa.onboarding.nextButtonLabel'), onPress: next, loading: waiting || check.waiting }}
    >
      {asked.job && (
        <>
          <TextField
            label={t('codes.casa.onboarding.employmentInfo.companyName')}
            maxLength={60}
            {...form.text('companyName')}
          />
          <TextField
            label={t('codes.casa.onboarding.employmentInfo.designation')}
            maxLength={40}
            {...form.text('designation')}
          />
        </>
      )}
      {asked.salary && (
        <>
          <DirhamField
            label={t('codes.casa.onboarding.employmentInfo.salary')}
            maxLength={11}
            {...form.text('salary')}
          />
          <CheckField
            label={t('codes.casa.onboarding.employmentInfo.isSalaryTransferred')}
            {...form.choice('isSalaryTransferred')}
          />
        </>
      )}
      {asked.annualIncome && (
        <DirhamField
          label={t('codes.casa.onboarding.employmentInfo.annualIncome')}
          maxLength={11}
          {...form.text('annualIncome')}
        />
      )}
      <BalanceAndOtherIncomeSection
        form={form}
        asked={asked}
        goToMonthlyIncomeScreen={() => navigation.navigate(ROUTE_CASA_ONBOARDING_MONTHLY_OTHER_INCOME)}
      />
      <SalaryConfirmationSheet
        visible={isConfirming}
        salary={formatNumber(getActualValue(form.values.salary))}
        onConfirm={goOn}
        onDismiss={() => setIsConfirming(false)}
      />
    </Page>
  )
}

type SheetProps = { visible: boolean; salary: string; onConfirm: () => void; onDismiss: () => void }

function SalaryConfirmationSheet({ visible, salary, onConfirm, onDismiss }: SheetProps) {
  const { t } = useTranslation()
  return (
    <Sheet
      visible={visible}
      onDismiss={onDismiss}
      icon={<WarningIcon />}
      title={t('codes.casa.onboarding.employmentInfo.salaryConfirmation.heading', { amount: salary })}
      text={t('codes.casa.onboarding.employmentInfo.salaryConfirmation.desc')}
      secondary={{
        label: t('codes.casa.onboarding.employmentInfo.salaryConfirmation.secondaryCTALabel'),
        onPress: onDismiss,
      }}
      action={{
        label: t('codes.casa.onboarding.employmentInfo.salaryConfirmation.primaryCTALabel'),
        onPress: onConfirm,
      }}
    />
  )
}
