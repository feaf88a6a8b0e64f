import type { ROUTE_INSURANCE_HOME_QUOTATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { Quoted } from './routes'
import type { HomePremium } from './state'

export type QuotedProps = ScreenProps<typeof ROUTE_INSURANCE_HOME_QUOTATION>
export type HomePrice = HomePremium & { total: number }

/** The quotation after a change of the helpers that it covers, which may have given it another id. */
export const withHelpers = ({ quoteId, insured }: Quoted, domesticHelpers: number, newId = quoteId): Quoted => ({
  quoteId: newId,
  insured: { ...insured, domesticHelpers },
})
