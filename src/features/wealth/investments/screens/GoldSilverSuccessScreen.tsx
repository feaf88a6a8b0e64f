import { ROUTE_INVESTMENT_GOLD_SILVER_TRANSACTION_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Success } from '../components/orderSteps'

export default function GoldSilverSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_INVESTMENT_GOLD_SILVER_TRANSACTION_SUCCESS>) {
  const { transaction, transactionRefNo } = route.params
  return <Success order={transaction} reference={transactionRefNo} total="goldWorth" />
}
