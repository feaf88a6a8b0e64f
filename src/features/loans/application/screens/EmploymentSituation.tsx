import { loansAnalyticsParams, loansClickEvents } from '@/core/analytics/journeys'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { type Option, RadioField } from '@/core/components'
import { UNCLEAR, useKept } from '@/core/navigation/answers'
import { ROUTE_LOANS_EXPAT_EMPLOYMENT_CAPTURE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { EMPLOYMENT_SITUATION } from '../../shared/loansEnums'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { openStep, stepAfterEmployment, useCustomerDetail } from '../steps'

export default function EmploymentSituation({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const detail = useCustomerDetail()
  const { addEventParam } = useJourneyAnalytics()
  const [situation, setSituation] = useKept(UNCLEAR, 'situation', '')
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
