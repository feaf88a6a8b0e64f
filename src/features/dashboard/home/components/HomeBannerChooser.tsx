import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Awaited } from '@/core/components/loaders/InTurn'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import { type KycStatus, kycExpiryRequest } from '@/features/customerStatus/state'
import { BannerType } from '../bannerConfigs'
import { EfrBanner } from './EfrBanner'
import { IdExpiryBanner } from './IdExpiryBanner'
import { KycExpiryBanner } from './KycExpiryBanner'

/** Most customers have nothing due, and their accounts stand beneath: these don't wait long for the answer. */
const PATIENCE = 3000

/** The banner for what is due. */
function Banner({ status }: { status: KycStatus }) {
  const { expiryType, enableLiveness } = status
  if (expiryType === BannerType.KYC_EXPIRY_BANNER) return <KycExpiryBanner status={status} />
  if (expiryType !== BannerType.ID_EXPIRY_BANNER) return null
  return enableLiveness ? <EfrBanner status={status} /> : <IdExpiryBanner status={status} />
}

/**
 * One banner under the greeting, when the customer's details or identity document want attention. It stays while the
 * bank is asked again.
 */
export function HomeBannerChooser() {
  const dispatch = useDispatch()
  const answer = useAppSelector((state) => state.dashboard.kycStatus)
  const status = useLast(answer.response)
  const isAwaited = useIsLoading(answer)
  const [visit, setVisit] = useState(0)
  useOnFocus(() => {
    dispatch(kycExpiryRequest())
    // What was closed is back.
    setVisit(visit + 1)
  })

  if (!status) return isAwaited && <Awaited patience={PATIENCE} />
  return <Banner key={visit} status={status} />
}
