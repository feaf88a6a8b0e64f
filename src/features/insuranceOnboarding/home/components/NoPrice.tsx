import { FailedState } from '@/core/components'
import { useWords } from '../../shared/useWords'
import '../texts'

export function NoPrice({ onRetry }: { onRetry: () => void }) {
  const w = useWords('quote.homeInsurance')
  return <FailedState title={w('noPrice')} text={w('noPriceText')} onRetry={onRetry} />
}
