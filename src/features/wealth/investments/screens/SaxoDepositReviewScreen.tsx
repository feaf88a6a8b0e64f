import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_INVESTMENT_SAXO_DEPOSIT_REVIEW,
  ROUTE_INVESTMENT_SAXO_DEPOSIT_TRASACTION_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { Review, useEnds } from '../components/orderSteps'
import { cashTransferOf } from '../investmentHelpers'
import { depositAmount } from '../state'
import { useNewestOrder } from '../useNewest'

export default function SaxoDepositReviewScreen({ route }: ScreenProps<typeof ROUTE_INVESTMENT_SAXO_DEPOSIT_REVIEW>) {
  const transaction = useNewestOrder(route.params.transaction)
  const { send, waiting } = useOrder(depositAmount, {
    onSuccess: (sucessDetails) =>
      finishJourney(ROUTE_INVESTMENT_SAXO_DEPOSIT_TRASACTION_SUCCESS, { transaction, sucessDetails }),
    ...useEnds(),
  })
  return <Review order={transaction} onConfirm={() => send(cashTransferOf(transaction))} waiting={waiting} />
}
