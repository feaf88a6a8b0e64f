import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_SOW_SELECT_COUNTRY, ROUTE_SOW_SELECTION_TYPE } from '@/core/navigation/routeNames'
import { pickersOnPages } from '@/features/applicant/wealth/pickersOnPages'

export const onReviewPages = pickersOnPages({
  openList: (list, onItemSelected) => navigate(ROUTE_SOW_SELECTION_TYPE, { ...list, onItemSelected }),
  openCountries: (title, onCountrySelected) => navigate(ROUTE_SOW_SELECT_COUNTRY, { title, onCountrySelected }),
})
