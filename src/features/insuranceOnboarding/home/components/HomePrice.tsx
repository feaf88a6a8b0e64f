import { FailedState } from '@/core/components'
import { ROUTE_INSURANCE_HOME_QUOTATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useWords } from '../../shared/useWords'
import type { Quoted } from '../routes'
import type { HomePremium } from '../state'
import '../texts'

export type QuotedProps = ScreenProps<typeof ROUTE_INSURANCE_HOME_QUOTATION>

/** The quotation after a change of the helpers that it covers, which may have given it another id. */
export const withHelpers = ({ quoteId, insured }: Quoted, domesticHelpers: number, newId = quoteId): Quoted => ({
  quoteId: newId,
  insured: { ...insured, domesticHelpers },
})

export function NoPrice({ onRetry }: { onRetry: () => void }) {
  const w = useWords('quote.homeInsurance')
  return <FailedState title={w('noPrice')} text={w('noPriceText')} onRetry={onRetry} />
}

export type HomePrice = HomePremium & { total: number }
