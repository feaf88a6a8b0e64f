import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withOffer } from '../offer/useOffer'
import { loanBuyOutRoutes } from './routes'
import AddDebt from './screens/AddDebt'
import ChooseSettlement from './screens/ChooseSettlement'
import EditDebt from './screens/EditDebt'
import SettlementDetails from './screens/SettlementDetails'

export default stack(loanBuyOutRoutes, {
  [names.ROUTE_LOANS_BUYOUT_CHOOSE_SETTLEMENT]: withOffer(ChooseSettlement),
  [names.ROUTE_LOANS_BUYOUT_SETTLEMENT]: withOffer(SettlementDetails),
  [names.ROUTE_LOANS_BUYOUT_EDIT_DEBT]: EditDebt,
  [names.ROUTE_LOANS_BUYOUT_ADD_DEBT]: AddDebt,
})
