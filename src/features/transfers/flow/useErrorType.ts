import type { ApiFailure } from '@/core/state/requestState'
import type { Translate } from '@/core/i18n/textKeys'
import { getApiErrorMessage } from '@/core/utils/errorTexts'

/** Faults of the bank's own. */
const TechnicalErrorCodes = ['TN-5002', 'TN-5000', 'SYSTEM_ERROR']

/** The bank has made this very transfer before. */
export const ALREADY_MADE = 'TN-1104'

/** Refusals of what was asked for. */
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

/** Whose fault a failure is, by its code alone, and the app's general words for it. */
export function useErrorType(error: Pick<ApiFailure, 'errorCode'> | undefined, t: Translate) {
  const code = error?.errorCode ?? '-'
  return {
    isTechnicalError: TechnicalErrorCodes.includes(code),
    isFunctionalError: FunctionalErrorCodes.includes(code),
    translatedErrorMessage: getApiErrorMessage(t, error),
  }
}
