import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_INVESTMENT_GOLD_SILVER_REVIEW,
  ROUTE_INVESTMENT_GOLD_SILVER_TRANSACTION_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { Review, useEnds } from '../components/orderSteps'
import { fundTransferOf } from '../investmentHelpers'
import { fundTransfer } from '../state'
import { useNewestOrder } from '../useNewest'

export default function GoldSilverReviewScreen({ route }: ScreenProps<typeof ROUTE_INVESTMENT_GOLD_SILVER_REVIEW>) {
  const transaction = useNewestOrder(route.params.transaction)
  const { send, waiting } = useOrder(fundTransfer, {
    onSuccess: ({ transactionRefNo }) =>
      finishJourney(ROUTE_INVESTMENT_GOLD_SILVER_TRANSACTION_SUCCESS, { transaction, transactionRefNo }),
    ...useEnds(),
  })
  return <Review order={transaction} onConfirm={() => send(fundTransferOf(transaction))} waiting={waiting} />
}
