import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { useTexts } from '@/core/i18n/useTexts'
import type { ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { LocalEquitiesProgressTracker } from '../components/LocalEquitiesProgressTracker'
import { isOpened } from '../firstStep'
import { useEquitiesExit, useKnownOrLanding } from '../hooks'
import { ScreenVariant } from '../localEquitiesConstants'
import { useOnward } from '../useOnward'

/** Ends the application. On later visits it shows the progress. */
export default function LocalEquitiesConfirmationScreen({
  route,
}: ScreenProps<typeof ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN>) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.confirmation')
  const { onExit } = useEquitiesExit()
  const onward = useOnward(route.params.isForIpo)
  const standing = useKnownOrLanding(route.params.standing)
  useBackKey(onExit)
  if (!standing) return null

  const isOpen = isOpened(standing)
  const done = { label: t('codes.wealthOnboarding.done'), onPress: onExit }
  return (
    <ResultPage
      variant={isOpen ? 'success' : 'inProgress'}
      title={text(isOpen ? 'title' : 'waitingTitle')}
      text={text(isOpen ? 'text' : 'waitingText')}
      secondary={isOpen && done}
      action={isOpen ? onward : done}
    >
      <LocalEquitiesProgressTracker
        variant={ScreenVariant.CONFIRMATION_SCREEN}
        dfmObboardingValues={[standing.dfmNin, standing.tradingAccountNumber, standing.adxNin]}
      />
    </ResultPage>
  )
}
