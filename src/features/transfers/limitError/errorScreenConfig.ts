import type { Translate } from '@/core/i18n/textKeys'
import { getApiErrorType } from '@/core/utils/errorTexts'

export const ErrorType = {
  LIMIT_DAILY: 'LIMIT_DAILY',
  LIMIT_BALANCE: 'LIMIT_BALANCE',
  LIMIT_MONTHLY: 'LIMIT_MONTHLY',
} as const
export type ErrorType = (typeof ErrorType)[keyof typeof ErrorType]

/** The exceeded limit and its text, by error code. Undefined for other codes. */
export function getErrorScreenConfig(t: Translate, errorCode?: string | null) {
  const { limitDaily, limitMonthly, limitBalance } = getApiErrorType(t, { errorCode })
  const config = (section: string, message: string, type: ErrorType) =>
    message ? { title: t(`codes.apiCodes.moneytransfer.limit.${section}.title`), message, type } : undefined
  return (
    config('daily', limitDaily, ErrorType.LIMIT_DAILY) ??
    config('monthly', limitMonthly, ErrorType.LIMIT_MONTHLY) ??
    config('balance', limitBalance, ErrorType.LIMIT_BALANCE)
  )
}
