import {
  ROUTE_LOANS_BUYOUT_ADD_DEBT,
  ROUTE_LOANS_BUYOUT_CHOOSE_SETTLEMENT,
  ROUTE_LOANS_BUYOUT_EDIT_DEBT,
  ROUTE_LOANS_BUYOUT_SETTLEMENT,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Liability } from '../offer/types'

const step = { shared: true }

export const loanBuyOutRoutes = journey('always', () => import('./BuyOutStack'), {
  [ROUTE_LOANS_BUYOUT_CHOOSE_SETTLEMENT]: screen(step),
  [ROUTE_LOANS_BUYOUT_SETTLEMENT]: screen(step),
  [ROUTE_LOANS_BUYOUT_EDIT_DEBT]: screen<{
    editLiabilityValues: Liability & { providerNo: string }
    onEdit: (values: Partial<Liability>) => void
  }>(step),
  [ROUTE_LOANS_BUYOUT_ADD_DEBT]: screen<{ onAdd: (liability: Liability) => void }>(step),
})
