import { useAppSelector } from '@/core/state/useAppSelector'

/** The segment, country and user type, which select the customer's theme. */
export function useUserSegment() {
  const { userSegments, countryCode, userType } = useAppSelector((state) => state.app.setup)
  return { userSegments, countryCode, userType }
}
