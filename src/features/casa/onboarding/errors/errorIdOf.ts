import type { ApiFailure } from '@/core/state/requestState'
import { isRecord } from '@/core/utils/records'

/** The onboarding service's refusal code, or '' if there is none. */
export const errorIdOf = (failure?: ApiFailure) => (isRecord(failure?.data) ? String(failure.data.errorId ?? '') : '')
