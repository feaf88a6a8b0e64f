import { apiErrorNotice } from '@/core/components/banners/bannerNotice'
import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import { translate } from '@/core/i18n/texts'
import { canOpen, isSignInComplete, navigate } from '@/core/navigation/navigationService'
import { ROUTE_DASHBOARD, ROUTE_LIMIT_ERROR_SCREEN } from '@/core/navigation/routeNames'
import { messageOf, showMessage } from '@/core/navigation/showMessage'
import { ERROR_TYPES, isLimitError } from '@/core/network/errors'
import { errorFound } from './globalActions'
import type { ApiFailure } from './requestState'
import { dispatch } from './store'

export type Telling = {
  /** The section of `codes.apiCodes` with the fallback texts. */
  errorSection?: string
  /** The message for a lost order, and where the customer can check it. Defaults to the home. */
  lost?: MessageScreenInfo
}

/** The sign-in opens then, and no other message is shown. */
export const hasSessionEnded = ({ errorType }: ApiFailure) => errorType === ERROR_TYPES.UNAUTHORIZED

/** Shows why a request failed. Only a lost order ends the journey, because it must not be sent again. */
export function showFailure(error: ApiFailure, { errorSection = '', lost }: Telling = {}) {
  if (hasSessionEnded(error)) return
  if (error.isLost) {
    const canCheck = isSignInComplete() && (!error.isUntraceable || lost?.navTo)
    const place = canCheck ? 'app.lost.customer' : 'app.lost.visitor'
    return showMessage(
      { navigate },
      {
        variant: 'warning',
        closing: true,
        heading: translate('app.lost.heading'),
        subHeading: translate(`${place}.text`),
        btnText: translate(isSignInComplete() && !canCheck ? 'common.backToHome' : `${place}.button`),
        navTo: ROUTE_DASHBOARD,
        // The journeys' own texts don't ask to call.
        ...(!canCheck && !lost?.subHeading && { customerCare: true }),
        ...lost,
      },
    )
  }
  // An error with a code is a response: something failed at the bank.
  if (error.isUnheard && !error.errorCode)
    return showMessage(
      { navigate },
      {
        variant: 'warning',
        heading: translate('app.unheard.heading'),
        subHeading: translate('app.unheard.text'),
        btnText: translate('common.back'),
      },
    )
  const errorCode = error.errorCode ?? undefined
  if (isLimitError(errorCode) && canOpen(ROUTE_LIMIT_ERROR_SCREEN))
    return navigate(ROUTE_LIMIT_ERROR_SCREEN, { errorDetails: { errorCode } })
  if (apiErrorNotice({ errorCode }, translate)) dispatch(errorFound({ errorCode, errorDescription: error.message }))
  else showMessage({ navigate }, { ...messageOf(translate, error, errorSection), btnText: translate('common.back') })
}

/** For a lost order that is safe to send again. */
export const showRepeatable = (error: ApiFailure) => showFailure({ ...error, isLost: false, isUnheard: true })

/** For a lost order that changes an account, but may leave no sign there. */
export const showUntraceable = (error: ApiFailure) => showFailure({ ...error, isUntraceable: true })

/** For an order whose screen unmounted before the response. The message closes no open screen. */
export const afterUnmount = {
  onSuccess: () => dispatch(errorFound({ success: true, message: translate('app.carriedOut') })),
  lost: { closing: false },
}
