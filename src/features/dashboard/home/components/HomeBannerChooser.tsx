import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Awaited } from '@/core/components/loaders/InTurn'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { isRefusal, type RequestState } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { type KycStatus, kycExpiryRequest } from '@/features/customerStatus/state'
import { BannerType } from '../bannerConfigs'
import { EfrBanner } from './EfrBanner'
import { IdExpiryBanner } from './IdExpiryBanner'
import { KycExpiryBanner } from './KycExpiryBanner'

/** The accounts below wait at most this long for the response, because most customers need no banner. */
const PATIENCE = 3000

const nothingDue: KycStatus = {}

/** A refusal hides the banner. A request without a response says nothing. */
const statusIn = ({ response, error }: RequestState<KycStatus>) =>
  response ?? (isRefusal(error) ? nothingDue : undefined)

/** The banner for the data that has to be updated. */
function Banner({ status }: { status: KycStatus }) {
  const { expiryType, enableLiveness } = status
  if (expiryType === BannerType.KYC_EXPIRY_BANNER) return <KycExpiryBanner status={status} />
  if (expiryType !== BannerType.ID_EXPIRY_BANNER) return null
  return enableLiveness ? <EfrBanner status={status} /> : <IdExpiryBanner status={status} />
}

/**
 * The banner below the greeting, shown if the customer's details or identity document need an update. It neither comes
 * nor goes while the customer looks at the accounts below: a response that differs from the known one is shown on the
 * next visit.
 */
export function HomeBannerChooser() {
  const dispatch = useDispatch()
  const answer = useAppSelector(({ dashboard }) => dashboard.kycStatus)
  const isAwaited = useIsLoading(answer)
  const newest = statusIn(answer)
  // Known before a pull to refresh, whose response replaces it at once.
  const [initial] = useState(newest)
  const [status, setStatus] = useState(initial)
  if (newest && newest !== status && (!status || status === initial)) setStatus(newest)

  const isFocused = useIsFocused()
  const [atLeaving, setAtLeaving] = useState<typeof answer>()
  const [visit, setVisit] = useState(0)
  if (!isFocused && !atLeaving) setAtLeaving(answer)
  if (isFocused && atLeaving) {
    setAtLeaving(undefined)
    setVisit(visit + 1)
    // If the customer has just updated the data, a new request is pending, and the status unknown.
    const isUpdated = answer !== atLeaving && !answer.error
    if (newest || isUpdated) setStatus(newest)
  }
  useOnFocus(() => dispatch(kycExpiryRequest()))

  if (!status) return isAwaited && <Awaited patience={PATIENCE} />
  // The key shows a closed banner again on the next visit.
  return <Banner key={visit} status={status} />
}
