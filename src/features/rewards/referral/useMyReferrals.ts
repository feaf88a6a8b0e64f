import { useIsFocused } from '@react-navigation/native'
import { useLast } from '@/core/state/useLast'
import { useRead } from '@/core/state/useRead'
import { ReferralErrorCodes, type ReferralSummary, viewAllReferral } from './state'

const NONE: ReferralSummary = {}

/** The customer's referrals, refetched on every focus. */
export function useMyReferrals() {
  const { response, error, loading, retry } = useRead(viewAllReferral, undefined, { skip: !useIsFocused() })
  const hasNone = error?.errorCode === ReferralErrorCodes.E_REFERRAL_USER_DATA_NOT_FOUND
  const summary = useLast(hasNone ? NONE : response && (response.data ?? NONE))
  return error && !hasNone ? { error, retry } : { response: summary, loading: loading || !summary, retry }
}
