import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page, useForm } from '@/core/components'
import { ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { BusinessIndustriesChecklist } from '@/features/applicant/employment/BusinessIndustriesChecklist'
import { customerMoreInfoSelector } from '../../customerRecord'
import { useCasaCommonSave, useStep } from '../../useStep'
import { getDataToSave } from '../employmentRules'
import { employmentInfoSelector, setEmploymentDetailsField } from '../state'

export default function BusinessDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const stored = useAppSelector(employmentInfoSelector)
  const { isOzaApp } = useAppSelector(customerMoreInfoSelector)
  const step = useStep('EmploymentDetails', 'BusinessDetails', { adjustEventName: 'Zwork_details_professions_loaded' })
  const { saveInfo, waiting } = useCasaCommonSave(step, () =>
    navigation.navigate(ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION),
  )
  const form = useForm(
    { industries: stored.businessIndustriesList.length ? stored.businessIndustriesList : undefined },
    { industries: (ids) => !ids && t('codes.casa.onboarding.chooseOneOrNone') },
    { keeps: stored.companyName },
  )

  const next = form.submit(({ industries: businessIndustriesList = [] }) => {
    dispatch(setEmploymentDetailsField('businessIndustriesList', businessIndustriesList))
    step.logAnalyticEvents({ adjustEventName: 'Zwork_details_professions_completed' })
    saveInfo(getDataToSave({ ...stored, businessIndustriesList }, isOzaApp))
  })

  return (
    <Page
      title={t('codes.casa.onboarding.employmentInfo.workDetails')}
      progress={0.3}
      heading={t('codes.casa.onboarding.employmentInfo.businessIndustriesTitle')}
      action={{ label: t('codes.casa.onboarding.nextButtonLabel'), onPress: next, loading: waiting }}
    >
      <BusinessIndustriesChecklist {...form.choice('industries')} />
    </Page>
  )
}
