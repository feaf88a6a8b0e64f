import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { watchRequest } from '@/core/state/requestWorkflow'
import { dealAmount } from './state'

export function* bookDealsWorkflow() {
  yield watchRequest(dealAmount, (query) => post(Endpoints.CARD_MAINTAINENCE_BOOK_DEAL_TENURES_ENDPOINT, query), {
    whole: true,
  })
}
