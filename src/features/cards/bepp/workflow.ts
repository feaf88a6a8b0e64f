import { all } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { watchRequest } from '@/core/state/requestWorkflow'
import { type BeppEnquiryAnswer, beppBooking, beppEnquiry } from './state'

export function* watchBEPP() {
  yield all([
    watchRequest(beppBooking, (data) => ({ method: 'POST', url: Endpoints.CARD_BEPP_BOOK_ENDPOINT, data }), {
      response: (body: object) => body,
    }),
    watchRequest(beppEnquiry, (data) => ({ method: 'POST', url: Endpoints.GET_CARD_BEPP_ENQUIRY_ENDPOINT, data }), {
      response: (body: BeppEnquiryAnswer) => body,
    }),
  ])
}
