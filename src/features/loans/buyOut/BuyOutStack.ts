import {
  ROUTE_LOANS_BUYOUT_ADD_DEBT,
  ROUTE_LOANS_BUYOUT_CHOOSE_SETTLEMENT,
  ROUTE_LOANS_BUYOUT_EDIT_DEBT,
  ROUTE_LOANS_BUYOUT_SETTLEMENT,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withOffer } from '../offer/useOffer'
import { loanBuyOutRoutes } from './routes'
import { AddDebt, EditDebt } from './screens/debtScreens'
import { ChooseSettlement, SettlementDetails } from './screens/settlementScreens'

export default stack(loanBuyOutRoutes, {
  [ROUTE_LOANS_BUYOUT_CHOOSE_SETTLEMENT]: withOffer(ChooseSettlement),
  [ROUTE_LOANS_BUYOUT_SETTLEMENT]: withOffer(SettlementDetails),
  [ROUTE_LOANS_BUYOUT_EDIT_DEBT]: EditDebt,
  [ROUTE_LOANS_BUYOUT_ADD_DEBT]: AddDebt,
})
