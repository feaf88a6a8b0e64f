import { all, debounce } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { requestWorker, watchRequest } from '@/core/state/requestWorkflow'
import { booking, type EppBookingAnswer, type EppEnquiryAnswer, enquiry } from './state'

/** Lets a customer who presses again replace the booking, and not book twice. */
const PAUSE = 3000

// Both answers are kept whole: their status says how it went.
const workerEPPBooking = requestWorker(
  booking,
  (data) => ({ method: 'POST', url: Endpoints.CARD_MAINTAINENCE_EPP_BOOKING_ENDPOINT, data }),
  { response: (body: EppBookingAnswer) => body },
)

export function* eppWorkflow() {
  yield all([
    watchRequest(enquiry, (data) => ({ method: 'POST', url: Endpoints.CARD_MAINTAINENCE_EPP_ENQUIRY_ENDPOINT, data }), {
      response: (body: EppEnquiryAnswer) => body,
    }),
    debounce(PAUSE, booking.request, workerEPPBooking),
  ])
}
