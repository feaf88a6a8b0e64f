import { all, takeLatest } from 'redux-saga/effects'
import { requestWorker } from '@/core/state/requestWorkflow'
import {
  generateOTPFailure,
  generateOTPRequest,
  generateOTPSuccess,
  triggerOTPDrivenAPIRequest,
  triggerOTPDrivenAPIRequestFailure,
  triggerOTPDrivenAPIRequestSuccess,
  validateOTPFailure,
  validateOTPRequest,
  validateOTPSuccess,
} from './state'

type Payload<Creator extends (...values: never[]) => { payload: unknown }> = ReturnType<Creator>['payload']

const generate = requestWorker(
  { success: generateOTPSuccess, failure: generateOTPFailure },
  ({ url, generationPayload }: Payload<typeof generateOTPRequest>) => ({
    method: 'POST',
    url,
    data: generationPayload,
  }),
)
const validate = requestWorker(
  { success: validateOTPSuccess, failure: validateOTPFailure },
  ({ url, verificationPayload }: Payload<typeof validateOTPRequest>) => ({
    method: 'POST',
    url,
    data: verificationPayload,
  }),
)
const send = requestWorker(
  { success: triggerOTPDrivenAPIRequestSuccess, failure: triggerOTPDrivenAPIRequestFailure },
  ({ url, method, requestBodyWithOTP }: Payload<typeof triggerOTPDrivenAPIRequest>) => ({
    method,
    url,
    data: requestBodyWithOTP,
  }),
)

export function* watchOTPWorkflow() {
  yield all([
    takeLatest(generateOTPRequest, generate),
    takeLatest(validateOTPRequest, validate),
    takeLatest(triggerOTPDrivenAPIRequest, send),
  ])
}
