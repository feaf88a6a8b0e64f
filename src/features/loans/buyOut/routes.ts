import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Liability } from '../offer/types'

const step = { shared: true }

export const loanBuyOutRoutes = journey('always', () => import('./BuyOutStack'), {
  [names.ROUTE_LOANS_BUYOUT_CHOOSE_SETTLEMENT]: screen(step),
  [names.ROUTE_LOANS_BUYOUT_SETTLEMENT]: screen(step),
  [names.ROUTE_LOANS_BUYOUT_EDIT_DEBT]: screen<{
    editLiabilityValues: Liability & { providerNo: string }
    onEdit: (values: Partial<Liability>) => void
  }>(step),
  [names.ROUTE_LOANS_BUYOUT_ADD_DEBT]: screen<{ onAdd: (liability: Liability) => void }>(step),
})
