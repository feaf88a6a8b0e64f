import type { Notice } from '@/core/state/globalActions'
import type { Translate } from '@/core/i18n/textKeys'
import { getApiErrorMessage, getApiErrorMessageBanner } from '@/core/utils/errorTexts'
import { type BannerKind, BannerVariant } from './looks'

type BannerContent = { variant: BannerKind; message?: string }

/** The screens that cause these errors show them themselves. */
const handledByScreens = ['BN-4036', 'BN-4008']

/** A message that a screen has posted. */
export function postedNotice(error: Notice | null): BannerContent | undefined {
  if (error?.success) return { variant: BannerVariant.SUCCESS, message: error.message }
  if (error?.newError) return { variant: BannerVariant.ERROR, message: error.message }
  if (error?.warning) return { variant: BannerVariant.WARNING, message: error.message }
  return undefined
}

/** The text for a failed request's error code. A code with a sub-text is shown by a message screen instead. */
export function apiErrorNotice(error: Notice | null, t: Translate): BannerContent | undefined {
  if (!error?.errorCode || handledByScreens.includes(error.errorCode)) return undefined
  if (!getApiErrorMessageBanner(t, error)) return undefined
  return { variant: BannerVariant.ERROR, message: getApiErrorMessage(t, error) }
}
