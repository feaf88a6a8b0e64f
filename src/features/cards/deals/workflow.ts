import { Endpoints } from '@/core/network/endpoints'
import { watchRequest } from '@/core/state/requestWorkflow'
import { type DealAmount, dealAmount } from './state'

export function* bookDealsWorkflow() {
  yield watchRequest(
    dealAmount,
    (data) => ({ method: 'POST', url: Endpoints.CARD_MAINTAINENCE_BOOK_DEAL_TENURES_ENDPOINT, data }),
    { response: (body: DealAmount) => body },
  )
}
