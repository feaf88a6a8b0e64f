import type { UnknownAction } from 'redux'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_POSTLOGIN_OTP } from '@/core/navigation/routeNames'
import type { Order } from '@/core/state/defineRequest'
import type { ApiFailure } from '@/core/state/requestState'
import { handleOutcome, type OrderHandlers, useOrder } from '@/core/state/useOrder'
import type { OtpConfig } from './state'

type Step = Pick<
  OtpConfig,
  | 'header'
  | 'generateOtpEndpoint'
  | 'generateOtpPayload'
  | 'loadingComponent'
  | 'routeOnTermination'
  | 'paramsOnTermination'
  | 'onOtherRefusal'
>

/**
 * `useOrder` for an order that a one-time password confirms. `sendWithCode` opens the code step, which sends the order
 * with the code in its body, and stays open while the code is wrong. On any other outcome the step closes, and the
 * handlers run as they do for `send`, with the review focused again.
 */
export function useOrderWithCode<Payload, Response>(
  order: Order<Payload, Response>,
  handlers: OrderHandlers<Payload, Response> = {},
) {
  const direct = useOrder(order, handlers)

  const sendWithCode = (payload: Payload, step?: Step) => {
    const fail = (error: ApiFailure) => handleOutcome({ ok: false, error }, payload, handlers)
    const otpConfig: OtpConfig = {
      ...step,
      order: () => (order.request as (payload: Payload) => UnknownAction)(payload),
      onSuccessHandler: (response: Response) => handleOutcome({ ok: true, response }, payload, handlers),
      onErrorHandler: fail,
      onLostHandler: fail,
    }
    navigate(ROUTE_POSTLOGIN_OTP, { otpConfig })
  }
  return { ...direct, sendWithCode }
}
