import { InfoMessageRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { useFeedback } from '@/core/feedback/useFeedback'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_NEW_OR_EXISTING_USER_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

/** For a customer whose account is open, but who doesn't qualify for the products. */
export default function WealthPropositionResultScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.wealthOnboarding.investment.successData')
  const done = () => navigation.navigate(ROUTE_NEW_OR_EXISTING_USER_SCREEN)
  useBackKey(done)
  useFeedback('wealthBundlePropositionSuccess', 5000, { evenAfterLeaving: true })
  return (
    <ResultPage title={w('forApplying')} text={w('accountStays')} action={{ label: w('done'), onPress: done }}>
      <InfoMessageRow infoMessage={w('unfortunatelyMeet')} textVariant="paragraph4" />
    </ResultPage>
  )
}
