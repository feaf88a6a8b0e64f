import { InfoMessageRow, Page, PageHeading } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_LOCALEQUITIES_INSIDERTRADER_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { LocalEquitiesProgressTracker } from '../components/LocalEquitiesProgressTracker'
import { Notice } from '../components/Step'
import { useEligibility, useEquitiesExit } from '../hooks'

export default function LocalEquitiesProgressScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.wealthOnboarding.localEquities.progressTracker')
  const header = useTexts('codes.wealthOnboarding.localEquities.appHeader')
  const eligibility = useEligibility()
  const exit = useEquitiesExit()
  const showAdxNotice = eligibility?.adxAccountAvailable
  return (
    <Page
      {...exit}
      title={header('localEquities')}
      footer={<InfoMessageRow infoMessage={text(eligibility?.journeyStatus ? 'resumeNote' : 'note')} />}
      action={{
        label: text('cta.initiateAccount'),
        onPress: () => navigation.navigate(ROUTE_LOCALEQUITIES_INSIDERTRADER_SCREEN),
      }}
    >
      {showAdxNotice && <Notice message={text('adxTitle')} />}
      <Notice message={text('ninInfoTitle')} />
      <PageHeading heading={text('getStarted')} intro={text('subheader')} />
      <LocalEquitiesProgressTracker />
    </Page>
  )
}
