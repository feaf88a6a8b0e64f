import { AutoCarousel, ErrorState, Text } from '@/core/components'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { WaitingAnimation } from '../../shared/pieces'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { useRCMSOffer } from '../useOffer'

export default function RCMSWaiting() {
  const lt = useLoanTranslation()
  const { offerLoader, offerError, getOffer } = useRCMSOffer()
  useOnFocus(() => offerError && !offerLoader && getOffer())
  const slides = lt<{ title: string; description: string }[]>('IRISWaitingPage.slide', { returnObjects: true })
  return (
    <ContainerWithCustomHeader screenName="IRIS_WAITING" progress={0.8} onBack={false}>
      {offerError ? (
        <ErrorState title={lt('IRISWaitingPage.failed')} onRetry={getOffer} />
      ) : (
        <>
          <AutoCarousel data={slides} />
          <WaitingAnimation />
          <Text grey align="center" aria-live="polite">
            {lt('IRISWaitingPage.waitingMessage')}
          </Text>
        </>
      )}
    </ContainerWithCustomHeader>
  )
}
