import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { LocalEquitiesProgressTracker } from '../components/LocalEquitiesProgressTracker'
import { isOpened, isSent } from '../firstStep'
import { useEquitiesTexts, useExit, useKnownOrLanding, useLocalEquities } from '../hooks'
import { ScreenVariant } from '../localEquitiesConstants'
import '../texts'
import { useOnward } from '../useOnward'

/** The end of the application, and on later visits how far it has come. */
export default function LocalEquitiesConfirmationScreen() {
  const { t } = useTranslation()
  const text = useEquitiesTexts('confirmation')
  const { onExit } = useExit()
  const onward = useOnward()
  const { postTermsConditions, velmoraSecuritiesOnboardingEligibility } = useLocalEquities()
  const known = velmoraSecuritiesOnboardingEligibility.response
  // An accepted application has been sent, whatever else its answer says.
  const standing = useKnownOrLanding(
    postTermsConditions.response ?? (known && (isOpened(known) || isSent(known)) && known),
  )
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
