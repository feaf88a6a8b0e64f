import type { UnknownAction } from 'redux'
import { all, takeLatest } from 'redux-saga/effects'
import { post } from '@/core/network/requests'
import { requestWorker } from '@/core/state/requestWorkflow'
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

/** The newest request wins; an answer that comes after the step was left must not reach the next one. */
const watchUntilReset = <Action extends UnknownAction>(
  request: { type: string; match: (action: UnknownAction) => action is Action },
  worker: (action: Action) => Generator,
) =>
  takeLatest([request.type, resetOTPData.type], function* (action: UnknownAction) {
    if (request.match(action)) yield* worker(action)
  })

export function* watchOTPWorkflow() {
  yield all([
    watchUntilReset(generateOTPRequest, generate),
    watchUntilReset(validateOTPRequest, validate),
    watchUntilReset(triggerOTPDrivenAPIRequest, send),
  ])
}
