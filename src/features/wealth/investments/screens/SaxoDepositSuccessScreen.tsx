import { ROUTE_INVESTMENT_SAXO_DEPOSIT_TRASACTION_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Success } from '../components/orderSteps'

export default function SaxoDepositSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_INVESTMENT_SAXO_DEPOSIT_TRASACTION_SUCCESS>) {
  const { transaction, sucessDetails } = route.params
  return <Success order={transaction} reference={sucessDetails.channelRefNo} total="accountSuccessMessage" />
}
