import { navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY,
  ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE,
} from '@/core/navigation/routeNames'
import { countriesWithout } from '@/features/applicant/countries'
import { pickersOnPages } from '@/features/applicant/wealth/pickersOnPages'

export const onOpeningPages = pickersOnPages({
  openList: (list, onItemTypeSelected) =>
    navigate(ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE, { ...list, onItemTypeSelected }),
  openCountries: (title, onCountrySelected) =>
    navigate(ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY, {
      title,
      data: countriesWithout(),
      searchRequired: true,
      onCountrySelected,
    }),
})
