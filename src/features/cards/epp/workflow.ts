import { all, debounce } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { requestWorker, watchRequest } from '@/core/state/requestWorkflow'
import { booking, enquiry } from './state'

/** Lets a customer who presses again replace the booking, and not book twice. */
const PAUSE = 3000

// Both answers are kept whole: their status says how it went.
const workerEPPBooking = requestWorker(
  booking,
  (plan) => post(Endpoints.CARD_MAINTAINENCE_EPP_BOOKING_ENDPOINT, plan),
  { whole: true },
)

export function* eppWorkflow() {
  yield all([
    watchRequest(enquiry, (purchase) => post(Endpoints.CARD_MAINTAINENCE_EPP_ENQUIRY_ENDPOINT, purchase), {
      whole: true,
    }),
    debounce(PAUSE, booking.request, workerEPPBooking),
  ])
}
