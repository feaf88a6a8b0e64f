import type { Translate } from '@/core/i18n/textKeys'
import '../texts'

/** Explains how to create the login later, for a customer who leaves after the account is opened. */
export const finishLater = (t: Translate, account?: string) =>
  account ? t('applicant.credentials.laterByNumber', { account }) : t('applicant.credentials.later')
