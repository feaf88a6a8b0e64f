import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import type { ApiFailure } from '@/core/state/requestState'
import { getApiError, type Translate } from '@/core/utils/errorTexts'
import { ROUTE_CMN_MESSAGE } from './routeNames'
import type { Navigate } from './screenProps'

/** Opens the message that a journey ends on: how it went, and where to go from here. */
export const showMessage = ({ navigate }: Navigate, info: MessageScreenInfo) => navigate(ROUTE_CMN_MESSAGE, { info })

/** What a message says about an error; `section` has the texts for codes that have none of their own. */
export function messageOf(t: Translate, error: ApiFailure, section: string) {
  const { errorMsg, errorSubText, errorBtnText } = getApiError(t, error, section)
  return { variant: 'warning', heading: errorMsg, subHeading: errorSubText, btnText: errorBtnText } as const
}
