import { useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'

/** What selects the customer's theme: segment, country and user type. */
export function useUserSegment() {
  const { userSegments, countryCode, userType } = useSelector((state: RootState) => state.app.setup)
  return { userSegments, countryCode, userType }
}
