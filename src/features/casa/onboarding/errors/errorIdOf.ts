import type { ApiFailure } from '@/core/state/requestState'
import { isRecord } from '@/core/utils/records'

/** Why the onboarding service has refused; empty when it hasn't. */
export const errorIdOf = (failure?: ApiFailure) => (isRecord(failure?.data) ? String(failure.data.errorId ?? '') : '')
