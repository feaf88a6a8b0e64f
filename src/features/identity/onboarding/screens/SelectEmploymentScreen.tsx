/*
 * Asks for the applicant's type of employment and stores it for the details screen that follows.
 * The known designation may preselect homemaker; otherwise the choice starts empty and the button
 * stays disabled until a type is picked.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_ONBOARDING_ENTER_EMPLOYMENT_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { EmploymentTypeList } from '@/features/applicant/employment/EmploymentTypeList'
import { setEmploymentType } from '@/features/casa/onboarding/employment/state'
import { useEfrCustomerDetails } from '../../faceCheck/state'
import { EmploymentTypes, HOUSE_WIFE_KEYWORDS } from '../onboardingEmploymentHelpers'

export default function SelectEmploymentScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { efrDesignation } = useEfrCustomerDetails()
  // The designation is read for the first render only, so a later change of it won't move the
  // selection. It must be a string, as `toUpperCase` is called on it directly.
  const [type, setType] = useState(
    HOUSE_WIFE_KEYWORDS.includes(efrDesignation.toUpperCase()) ? EmploymentTypes.HOMEMAKER : '',
  )
  const next = () => {
    // Stored before the navigation, because the details screen picks its fields by the stored
    // type.
    dispatch(setEmploymentType(type))
    navigation.navigate(ROUTE_ONBOARDING_ENTER_EMPLOYMENT_DETAILS)
  }
  return (
    <Page
      title={t('codes.oza.efrOnboarding.employmentInfo.workDetails')}
      progress={0.3}
      onBack={false}
      onExit={backToDashboard}
      heading={t('codes.oza.efrOnboarding.employmentInfo.typeTitle')}
      action={{ label: t('codes.oza.efrOnboarding.nextButtonLabel'), onPress: next, disabled: !type }}
    >
      <EmploymentTypeList employmentType={type} onSelected={setType} />
    </Page>
  )
}
