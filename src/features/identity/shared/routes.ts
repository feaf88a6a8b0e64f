import type { ReactNode } from 'react'
import type { Country } from '@/core/lists/countries'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { ApiFailure } from '@/core/state/requestState'

type OnboardingError = {
  headerLabel: string
  infoLabel: string
  buttonLabel: string
  warning?: boolean
  /** The customer can't open an account in the app. */
  l3error?: boolean
  errorResponse?: ApiFailure
  onPress: () => void
  secondary?: { label: string; onPress: () => void }
}
export type CountryChoice = {
  title: string
  alreadyselectedCountries?: Country[]
  onCountrySelected: (country: Country) => void
}
type ListEntry = { key: string; title: string; icon?: ReactNode }
export type ListChoice = { title: string; data: ListEntry[]; onItemSelected: (entry: ListEntry) => void }

/** The screens shared by all onboarding journeys, before and after sign-in. */
export const onboardingSharedRoutes = journey('always', () => import('./SharedStack'), {
  [names.ROUTE_ONBOARDING_ERROR_SCREEN]: screen<OnboardingError>({ shared: true }),
  [names.ROUTE_ONBOARDING_COMMON_LIST_SCREEN]: screen<ListChoice>({ shared: true }),
  [names.ROUTE_ONBOARDING_SELECT_COUNTRY]: screen<CountryChoice>({ shared: true }),
})
