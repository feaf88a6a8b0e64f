import { all } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { watchRequest } from '@/core/state/requestWorkflow'
import { beppBooking, beppEnquiry } from './state'

export function* watchBEPP() {
  yield all([
    watchRequest(beppBooking, (card) => post(Endpoints.CARD_BEPP_BOOK_ENDPOINT, card), { whole: true }),
    watchRequest(beppEnquiry, (card) => post(Endpoints.GET_CARD_BEPP_ENQUIRY_ENDPOINT, card), { whole: true }),
  ])
}
