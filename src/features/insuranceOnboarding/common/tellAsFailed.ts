import type { ApiFailure } from '@/core/state/requestState'
import { tellFailure } from '@/core/state/tellFailure'

/** For a step that only saves: sending it again does no harm, so a lost answer need not end the journey. */
export const tellAsFailed = (error: ApiFailure) => tellFailure({ ...error, isLost: false })
