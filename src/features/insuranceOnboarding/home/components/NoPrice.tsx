import { ErrorState } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'

export function NoPrice({ onRetry }: { onRetry: () => void }) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance')
  return <ErrorState title={w('noPrice')} text={w('noPriceText')} onRetry={onRetry} />
}
