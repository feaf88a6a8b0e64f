import { useDispatch } from 'react-redux'
import {
  type ROUTE_INSURANCE_HOME_QUOTATION,
  ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { lookInQuotes } from '../shared/failures'
import type { Quoted } from './routes'
import {
  type ChangedQuotes,
  type HomePremium,
  selectDomesticHelper,
  setHomeInJourney,
  updateDomesticHelpers,
} from './state'

export type QuotedProps = ScreenProps<typeof ROUTE_INSURANCE_HOME_QUOTATION>
export type HomePrice = HomePremium & { total: number }

/** The latest version of a quotation, found by any of its earlier ids. */
export function latestOf(quoted: Quoted, changes: ChangedQuotes): Quoted {
  const change = changes[quoted.quoteId]
  if (!change) return quoted
  const { quoteId: newId, domesticHelpers } = change
  const changed = { quoteId: newId, insured: { ...quoted.insured, domesticHelpers } }
  return newId === quoted.quoteId ? changed : latestOf(changed, changes)
}

export const useLatestQuote = (quoted: Quoted) =>
  latestOf(
    quoted,
    useAppSelector((state) => state.combinedInsurance.domesticHelperData),
  )

type HelpersHandlers = { onChanged?: () => void; onError?: () => void }

/** Changes the number of domestic helpers in a quotation. */
export function useDomesticHelpers({ quoteId }: Quoted, { onChanged, onError }: HelpersHandlers = {}) {
  const dispatch = useDispatch()
  const { send, waiting } = useOrder(updateDomesticHelpers, {
    onSuccess: (answer, sent) => {
      const { quoteId: newId = sent.quoteId } = answer
      const change = { quoteId: newId, domesticHelpers: sent.count }
      // The insurer may return to an earlier id, which has no later version any more.
      dispatch(selectDomesticHelper({ [sent.quoteId]: change, [newId]: change }))
      dispatch(setHomeInJourney({ domesticHelpers: sent.count }))
      onChanged?.()
    },
    onError,
    lost: lookInQuotes(ROUTE_INSURANCE_ONBOARDING_HOME_JOURNEY_RETRIEVE_QUOTE),
  })
  return { cover: (count: number) => send({ quoteId, count }), waiting }
}
