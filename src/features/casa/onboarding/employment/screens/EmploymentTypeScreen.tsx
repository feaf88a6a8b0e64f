/*
 * Lets the applicant pick an employment type and chooses the next screen from it. A pick goes
 * straight into the store through setEmploymentType and comes back as businessType, so the screen
 * holds no copy of its own. The button then logs the step and routes on: investors and GCC
 * nationals get the error page, the unemployed get the screen without job details, and everyone
 * else gets the details form.
 */
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import {
  ROUTE_CASA_ONBOARDING_EMPLOYMENT_DETAILS,
  ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO,
  ROUTE_CASA_ONBOARDING_ERROR,
  ROUTE_CASA_ONBOARDING_NO_EMPLOYMENT_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { EmploymentTypeList } from '@/features/applicant/employment/EmploymentTypeList'
import { EmploymentTypeValues } from '@/features/applicant/employment/employmentTypes'
import { backToHomeScreen } from '../../navigation'
import { useStep } from '../../useStep'
import { getInfoAdjustEvent } from '../employmentRules'
import { employmentInfoSelector, setEmploymentType } from '../state'

/**
 * Typed as string[] so that includes accepts businessType, which the store holds as a plain
 * string.
 */
const notServed: string[] = [EmploymentTypeValues.INVESTOR, EmploymentTypeValues.GCC_NATIONAL]

export default function EmploymentTypeScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { businessType } = useAppSelector(employmentInfoSelector)
  const { logAnalyticEvents } = useStep('EmploymentDetails', 'EmploymentType', {
    gaEventName: 'CASA_WorkInfo_WorkType_PageLoaded',
    adjustVelmoraEventName: 'Step_5_Select_Employment_Type',
    adjustEventName: 'ZEmployement_type',
  })

  // Runs only once a type is stored, because the button is disabled while businessType is still
  // ''.
  const next = () => {
    logAnalyticEvents({
      adjustEventName: 'ZEmployement_type_completed',
      adjustVelmoraEventName: getInfoAdjustEvent(businessType),
      gaEventName: 'CASA_WorkInfo_WorkType_Next',
    })
    // The texts are translated here because the error page shows them as given. Without
    // analyticsInfo that page logs under its default name, CASA_ErrorPage_Error_PageLoaded.
    if (notServed.includes(businessType))
      navigation.navigate(ROUTE_CASA_ONBOARDING_ERROR, {
        errorMessage: t('codes.casa.onboarding.employmentInfo.error'),
        errorDetails: t('codes.casa.onboarding.employmentInfo.errorDetails'),
        buttonLabel: t('common.back'),
        // The error page tries onClick before its other ways on, so this decides where the button
        // leads.
        onClick: () => navigation.navigate(ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO),
      })
    else
      navigation.navigate(
        businessType === EmploymentTypeValues.UNEMPLOYED
          ? ROUTE_CASA_ONBOARDING_NO_EMPLOYMENT_DETAILS
          : ROUTE_CASA_ONBOARDING_EMPLOYMENT_DETAILS,
      )
    logAnalyticEvents({ gaEventName: 'CASA_WorkInfo_WorkType_Submit_Success' })
  }

  // Picking the current type again dispatches nothing. A different one makes the reducer reset the
  // job details as well.
  return (
    <Page
      title={t('codes.casa.onboarding.employmentInfo.heading')}
      progress={0.2}
      onBack={false}
      onExit={backToHomeScreen}
      exitText={t('codes.casa.onboarding.leaving.application')}
      heading={t('codes.casa.onboarding.employmentInfo.title')}
      action={{ label: t('codes.casa.onboarding.nextButtonLabel'), onPress: next, disabled: !businessType }}
    >
      <EmploymentTypeList
        employmentType={businessType}
        onSelected={(type) => type !== businessType && dispatch(setEmploymentType(type))}
      />
    </Page>
  )
}
