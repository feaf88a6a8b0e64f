import { useTranslation } from 'react-i18next'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { Page } from '@/core/components'
import { useKept } from '@/core/navigation/answers'
import { BusinessIndustriesChecklist } from '@/features/applicant/employment/BusinessIndustriesChecklist'
import { HighRiskSelfEmployedIndustriesList } from '../onboardingEmploymentHelpers'
import { useOnboardingEmploymentData } from '../state'
import { useSaveAllEmploymentData } from '../useSaveAllEmploymentData'

export default function BusinessIndustriesScreen() {
  const { t } = useTranslation()
  const { setEfrEventParams } = useEfrAnalytics()
  const work = useOnboardingEmploymentData()
  const [ticked, setTicked] = useKept<string[]>(work.companyName, 'industries')
  const { saveAllEmploymentData, waiting } = useSaveAllEmploymentData()
  const change = (list?: string[]) => {
    setTicked(list)
    setEfrEventParams([{ key: ExtraEventParams.BUSINESS_TYPE, value: list?.join(',') ?? '' }])
  }
  const next = () => saveAllEmploymentData({ ...work, businessIndustriesList: ticked ?? [] })
  return (
    <Page
      title={t('codes.oza.efrOnboarding.employmentInfo.workDetails')}
      progress={0.3}
      heading={t('codes.oza.efrOnboarding.employmentInfo.businessIndustriesTitle')}
      action={{
        label: t('codes.oza.efrOnboarding.nextButtonLabel'),
        onPress: next,
        disabled: !ticked,
        loading: waiting,
      }}
    >
      <BusinessIndustriesChecklist industries={HighRiskSelfEmployedIndustriesList} value={ticked} onChange={change} />
    </Page>
  )
}
