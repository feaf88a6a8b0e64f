import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Awaited } from '@/core/components/loaders/InTurn'
import { useOnFocus } from '@/core/navigation/useOnMount'
import type { RequestState } from '@/core/state/requestState'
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

/** A failure hides the banner. */
const statusIn = ({ response, error }: RequestState<KycStatus>) => response ?? (error ? nothingDue : undefined)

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
  const [initial] = useState(newest)
  const [status, setStatus] = useState(initial)
  if (newest && newest !== status && (!status || status === initial)) setStatus(newest)

  const isFocused = useIsFocused()
  const [atLeaving, setAtLeaving] = useState<typeof answer>()
  if (!isFocused && !atLeaving) setAtLeaving(answer)
  if (isFocused && atLeaving) {
    setAtLeaving(undefined)
    // Unknown if the customer has just updated the data. A request that is still pending, or got no response, says
    // nothing new.
    const isNews = newest ? !answer.error?.isUnheard : answer !== atLeaving
    if (isNews) setStatus(newest)
  }

  const [visit, setVisit] = useState(0)
  useOnFocus(() => {
    dispatch(kycExpiryRequest())
    // Shows a closed banner again.
    setVisit(visit + 1)
  })

  if (!status) return isAwaited && <Awaited patience={PATIENCE} />
  return <Banner key={visit} status={status} />
}
