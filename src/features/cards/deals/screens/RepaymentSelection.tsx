import { ROUTE_CARD_INSTANT_REPAYMENT_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { PlanListPage } from '../../plans/components/PlanPieces'

export default function RepaymentSelection({ route }: ScreenProps<typeof ROUTE_CARD_INSTANT_REPAYMENT_SELECTION>) {
  return <PlanListPage {...route.params} amount={route.params.dealAmount} />
}
