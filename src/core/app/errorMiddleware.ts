import type { Middleware } from 'redux'
import { setAnalyticsError } from '@/core/analytics/analyticsActions'
import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import { setSessionEnd } from '@/core/device/deviceActions'
import type { SessionEnd } from '@/core/device/deviceReducer'
import { translate } from '@/core/i18n/texts'
import { isOutcomeInFront, isSignInComplete, navigate, navWithReset } from '@/core/navigation/navigationService'
import { ROUTE_LIMIT_ERROR_SCREEN, ROUTE_REDIRECT_HANDLER } from '@/core/navigation/routeNames'
import { showMessage } from '@/core/navigation/showMessage'
import { hasSentOrder, isScreenWaitingForOrder } from '@/core/navigation/leaveGuard'
import { ERROR_TYPES, isLimitError } from '@/core/network/errors'
import { clearAuth, isApplying } from '@/core/network/tokens'
import { operationsOf } from '@/core/state/defineRequest'
import { errorFound } from '@/core/state/globalActions'
import { isOrderOpen } from '@/core/state/requestMiddleware'
import type { ApiFailure } from '@/core/state/requestState'
import { showFailure } from '@/core/state/showFailure'
import { isRecord } from '@/core/utils/records'

const somethingWentWrong = (): MessageScreenInfo => ({
  variant: 'error',
  heading: translate('app.failure.heading'),
  subHeading: translate('app.failure.subHeading'),
  btnText: translate('app.failure.tryAgain'),
})

/**
 * The state of the customer's order when the session ends: pending on a screen, or with its outcome on top. Orders that
 * the app sends automatically don't count.
 */
function orderAtEnd(failedType: string): SessionEnd['order'] {
  if (!isScreenWaitingForOrder()) return isOutcomeInFront() ? 'unread' : 'none'
  if (isOrderOpen()) return 'lost'
  if ([...(operationsOf(failedType) ?? [])].some(({ isOrder }) => isOrder)) return 'refused'
  // The sign-in keeps its screen waiting, too.
  return hasSentOrder() ? 'unread' : 'none'
}

/**
 * Handles the failures that concern the whole app. The reducers and screens of such a request only get the end of its
 * loading state.
 */
export const errorMiddleware: Middleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    const { type, payload, isUntold, isAwaited } = action as Partial<Record<string, unknown>>
    // An order that was dispatched without a hook.
    if (isUntold) showFailure(payload as ApiFailure)
    if (typeof type !== 'string' || !/_(FAILURE|ERROR)$/.test(type) || !isRecord(payload)) return next(action)

    const { errorCode = '', errorType, message = 'Something went wrong', uriPath = '' } = payload as ApiFailure
    const reportedType = errorType ?? (payload as ApiFailure).reportedType
    if (errorCode !== null || reportedType)
      next(setAnalyticsError({ errorCode, errorDesc: message, errorType: reportedType, errorURIPath: uriPath }))

    const endLoading = () => next({ ...(action as object), payload: { loading: false } })

    switch (errorType) {
      case ERROR_TYPES.API_ERROR: {
        if (isLimitError(errorCode)) {
          const result = endLoading()
          navigate(ROUTE_LIMIT_ERROR_SCREEN, { errorDetails: { errorCode } })
          return result
        }
        next(errorFound({ errorDescription: message, errorCode: errorCode ?? undefined }))
        return next(action)
      }
      case ERROR_TYPES.GLOBAL_NETWORK_ERROR:
      case ERROR_TYPES.GLOBAL_SERVER_ERROR: {
        const result = endLoading()
        showMessage({ navigate }, somethingWentWrong())
        return result
      }
      case ERROR_TYPES.UNAUTHORIZED: {
        // When the session ends, all pending requests fail. Only the first failure resets the app. An application may
        // have started after an earlier reset.
        const isFirst = getState().device?.resetCalled !== true || isApplying()
        if (isFirst) next(setSessionEnd({ user: isSignInComplete() ? 'customer' : 'visitor', order: orderAtEnd(type) }))
        const result = endLoading()
        clearAuth()
        if (isFirst) navWithReset({}, ROUTE_REDIRECT_HANDLER)
        // The sign-in is open already, and the customer is waiting there.
        else if (isAwaited) showMessage({ navigate }, somethingWentWrong())
        return result
      }
      default:
        return next(action)
    }
  }
