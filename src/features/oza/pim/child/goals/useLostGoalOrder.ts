import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PIMCHILD_GOALS_VIEW } from '@/core/navigation/routeNames'
import type { Telling } from '@/core/state/showFailure'

/** Leads to the list of goals, which shows whether a lost order was carried out. */
export function useLostGoalOrder(): Telling['lost'] {
  const text = useTexts('codes.oza.pim.child.goals.view')
  return { navTo: ROUTE_PIMCHILD_GOALS_VIEW, subHeading: text('lost'), btnText: text('title') }
}
