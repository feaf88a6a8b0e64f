import { all } from 'redux-saga/effects'
import { post } from '@/core/network/requests'
import { requestWorker, watchUntil } from '@/core/state/requestWorkflow'
import {
  generateOTPFailure,
  generateOTPRequest,
  generateOTPSuccess,
  resetOTPData,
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
  ({ url, generationPayload }: Payload<typeof generateOTPRequest>) => post(url, generationPayload),
)
const validate = requestWorker(
  { success: validateOTPSuccess, failure: validateOTPFailure },
  ({ url, verificationPayload }: Payload<typeof validateOTPRequest>) => post(url, verificationPayload),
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
    watchUntil(resetOTPData, generateOTPRequest, generate),
    watchUntil(resetOTPData, validateOTPRequest, validate),
    watchUntil(resetOTPData, triggerOTPDrivenAPIRequest, send),
  ])
}
