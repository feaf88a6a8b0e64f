import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_EFR_CHECK_ERROR_SCREEN } from '@/core/navigation/routeNames'

export const tellError = (errorCode?: string | null) =>
  navigate(ROUTE_EFR_CHECK_ERROR_SCREEN, { errorCode: errorCode ?? '' })
