import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import type { ApiFailure } from '@/core/state/requestState'
import type { Translate } from '@/core/i18n/textKeys'
import { getApiError } from '@/core/utils/errorTexts'
import { finishJourney } from './navigationService'
import { ROUTE_CMN_MESSAGE } from './routeNames'
import type { Navigate } from './screenProps'

/**
 * Tells how it went, and where to go from here. A success, and whatever is `closing`, ends the steps beneath it; any
 * other message lies over them, and what was typed is still there.
 */
export function showMessage({ navigate }: Navigate, { closing, ...info }: MessageScreenInfo) {
  if (closing ?? info.variant === 'success') finishJourney(ROUTE_CMN_MESSAGE, { info: { ...info, closing: true } })
  else navigate(ROUTE_CMN_MESSAGE, { info })
}

/** What a message says about an error; `section` has the texts for codes that have none of their own. */
export function messageOf(t: Translate, error: ApiFailure, section: string) {
  const { errorMsg, errorSubText, errorBtnText } = getApiError(t, error, section)
  return { variant: 'warning', heading: errorMsg, subHeading: errorSubText, btnText: errorBtnText } as const
}
