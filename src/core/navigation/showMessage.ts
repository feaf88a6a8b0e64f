import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import type { ApiFailure } from '@/core/state/requestState'
import type { Translate } from '@/core/i18n/textKeys'
import { getApiError } from '@/core/utils/errorTexts'
import { finishJourney } from './navigationService'
import { ROUTE_CMN_MESSAGE } from './routeNames'
import type { Navigate } from './screenProps'

/**
 * Opens the message page. A success, or any message that is `closing`, ends the journey. Any other message opens over
 * the journey's steps, which keep their input.
 */
export function showMessage({ navigate }: Navigate, { closing, ...info }: MessageScreenInfo) {
  if (closing ?? info.variant === 'success') finishJourney(ROUTE_CMN_MESSAGE, { info: { ...info, closing: true } })
  else navigate(ROUTE_CMN_MESSAGE, { info })
}

/** The texts of a message about an error. `section` is the key of the texts for codes without their own. */
export function messageOf(t: Translate, error: ApiFailure, section: string) {
  const { errorMsg, errorSubText, errorBtnText } = getApiError(t, error, section)
  return { variant: 'warning', heading: errorMsg, subHeading: errorSubText, btnText: errorBtnText } as const
}
