import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_ONBOARDING_ERROR } from '@/core/navigation/routeNames'
import type { ApiFailure } from '@/core/state/requestState'
import { tellFailure } from '@/core/state/tellFailure'

/** For a step that only saves: sending it again does no harm, so a lost answer need not end the journey. */
export const tellAsFailed = (error: ApiFailure) => tellFailure({ ...error, isLost: false })

export const showInsuranceError = () => navigate(ROUTE_INSURANCE_ONBOARDING_ERROR)

/** The handlers of a step whose every failure ends on the error page. */
export const failingToErrorPage = { onError: showInsuranceError, onLost: showInsuranceError }
