import { loansAnalyticsParams, loansClickEvents } from '@/core/analytics/journeys'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { type Option, RadioField } from '@/core/components'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { useCapture } from '../../shared/journey'
import { EMPLOYMENT, EMPLOYMENT_SITUATION } from '../../shared/loansEnums'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { submitEmploymentDetail } from '../state'
import { openStep, stepAfterEmployment, useCustomerDetail } from '../steps'

export default function EmploymentSituation({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const detail = useCustomerDetail()
  const { addEventParam } = useJourneyAnalytics()
  const [situation, setSituation] = useKept(CUSTOMER, 'situation', '')
  const options: Option<string>[] = [
    { value: EMPLOYMENT_SITUATION.SAME_EMPLOYER, label: lt('labels.employmentIsSame'), text: detail.employerName },
    { value: EMPLOYMENT_SITUATION.DIFFERENT_EMPLOYER, label: lt('labels.newEmployer') },
  ]
  const { employmentCapture, onBoarding } = useAppSelector((state) => state.loans.personalLoanJourney)
  const sent = employmentCapture.submitEmploymentDetail
  const goOn = () => openStep(stepAfterEmployment({ ibanRequired: false, ...detail }))
  const { send, waiting } = useCapture(submitEmploymentDetail, goOn)
  const next = () => {
    addEventParam(loansAnalyticsParams.SELECTED_EMPLOYMENT_SITUATION, situation)
    if (situation === EMPLOYMENT_SITUATION.DIFFERENT_EMPLOYER)
      navigation.navigate(ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE, { isEmployerChanged: true })
    // Corrects another employment that was sent before the customer came back to this step, or with a saved application.
    else if (sent.response || sent.error || onBoarding.getPopulateCustomer.response?.resume)
      send({ employmentType: EMPLOYMENT.EMPLOYED, employerChanged: false })
    else goOn()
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
        loading: waiting,
        analyticsId: loansClickEvents.EMPLOYMENT_SITUATION_SUBMIT,
      }}
    >
      <RadioField options={options} value={situation} onChange={setSituation} />
    </ContainerWithCustomHeader>
  )
}
