import { apiErrorNotice } from '@/core/components/banners/bannerNotice'
import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import { translate } from '@/core/i18n/texts'
import { canOpen, isLetIn, navigate } from '@/core/navigation/navigationService'
import { ROUTE_DASHBOARD, ROUTE_LIMIT_ERROR_SCREEN } from '@/core/navigation/routeNames'
import { messageOf, showMessage } from '@/core/navigation/showMessage'
import { ERROR_TYPES, isLimitError } from '@/core/network/errors'
import { errorFound } from './globalActions'
import type { ApiFailure } from './requestState'
import { dispatch } from './store'

export type Telling = {
  /** The section of `codes.apiCodes` that has the texts for codes without any of their own. */
  errorSection?: string
  /** Where the customer can look whether the order went through, and in which words; the home when left out. */
  lost?: MessageScreenInfo
}

/** The customer is on the way to the sign-in, and is told nothing else. */
export const hasSessionEnded = ({ errorType }: ApiFailure) => errorType === ERROR_TYPES.UNAUTHORIZED

/** Tells that what the customer asked for has failed. Only a lost answer ends the journey: it must not be sent again. */
export function tellFailure(error: ApiFailure, { errorSection = '', lost }: Telling = {}) {
  if (hasSessionEnded(error)) return
  if (error.isLost) {
    const place = isLetIn() ? 'app.lost.customer' : 'app.lost.visitor'
    return showMessage(
      { navigate },
      {
        variant: 'warning',
        closing: true,
        heading: translate('app.lost.heading'),
        subHeading: translate(`${place}.text`),
        btnText: translate(`${place}.button`),
        navTo: ROUTE_DASHBOARD,
        ...lost,
      },
    )
  }
  // With a code the bank has answered after all, that something broke on its side.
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

/** For an order whose answer was lost, and that does no harm when it is sent again. */
export const tellRepeatable = (error: ApiFailure) => tellFailure({ ...error, isLost: false, isUnheard: true })

/** For an order whose screen the customer has left before the answer came. What is open now stays open. */
export const afterUnmount = {
  onSuccess: () => dispatch(errorFound({ success: true, message: translate('app.carriedOut') })),
  lost: { closing: false },
}
