import type { ApiFailure } from '@/core/state/requestState'
import type { Translate } from '@/core/i18n/textKeys'
import { getApiErrorMessage } from '@/core/utils/errorTexts'

/** Technical failures at the bank. */
const TechnicalErrorCodes = ['TN-5002', 'TN-5000', 'SYSTEM_ERROR']

/** The bank has already made this transfer. */
export const ALREADY_MADE = 'TN-1104'

/** Refusals because of the request itself. */
const FunctionalErrorCodes = [
  'TN-5001',
  'TN-1003',
  'TN-4101',
  'TN-4102',
  'TN-4200',
  'TN-4004',
  'TN-4001',
  'TN-4002',
  'TN-1200',
  'TN-1103',
  ALREADY_MADE,
]

/** Whether a failure is technical or functional, by its code, and the general text for it. */
export function useErrorType(error: Pick<ApiFailure, 'errorCode'> | undefined, t: Translate) {
  const code = error?.errorCode ?? '-'
  return {
    isTechnicalError: TechnicalErrorCodes.includes(code),
    isFunctionalError: FunctionalErrorCodes.includes(code),
    translatedErrorMessage: getApiErrorMessage(t, error),
  }
}
