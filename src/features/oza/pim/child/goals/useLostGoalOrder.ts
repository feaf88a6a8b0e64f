import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PIMCHILD_GOALS_VIEW } from '@/core/navigation/routeNames'
import type { Telling } from '@/core/state/tellFailure'

/** The list of goals tells whether an order without an answer went through. */
export function useLostGoalOrder(): Telling['lost'] {
  const text = useTexts('codes.oza.pim.child.goals.view')
  return { navTo: ROUTE_PIMCHILD_GOALS_VIEW, subHeading: text('lost'), btnText: text('title') }
}
