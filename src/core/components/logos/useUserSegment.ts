import { useAppSelector } from '@/core/state/useAppSelector'

/** What selects the customer's theme: segment, country and user type. */
export function useUserSegment() {
  const { userSegments, countryCode, userType } = useAppSelector((state) => state.app.setup)
  return { userSegments, countryCode, userType }
}
