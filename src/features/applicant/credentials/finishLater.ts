import type { Translate } from '@/core/i18n/textKeys'
import '../texts'

/** For whoever leaves between a new account and its login: how to come back to it. */
export const finishLater = (t: Translate, account?: string) =>
  account ? t('applicant.credentials.laterByNumber', { account }) : t('applicant.credentials.later')
