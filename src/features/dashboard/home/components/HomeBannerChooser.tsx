import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { SkeletonList } from '@/core/components'
import { Awaited } from '@/core/components/loaders/InTurn'
import { useOnVisit } from '@/core/navigation/useOnOpen'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type KycStatus, kycExpiryRequest } from '@/features/customerStatus/state'
import { BannerType } from '../bannerConfigs'
import { EfrBanner } from './EfrBanner'
import { IdExpiryBanner } from './IdExpiryBanner'
import { KycExpiryBanner } from './KycExpiryBanner'

/** Most customers have nothing due, and their accounts stand beneath: these don't wait long for the answer. */
const PATIENCE = 3000

/** The banner for what is due. */
function bannerFor({ expiryType, enableLiveness }: KycStatus) {
  if (expiryType === BannerType.KYC_EXPIRY_BANNER) return <KycExpiryBanner />
  if (expiryType !== BannerType.ID_EXPIRY_BANNER) return null
  return enableLiveness ? <EfrBanner /> : <IdExpiryBanner />
}

/** One banner under the greeting, when the customer's details or identity document want attention. */
export function HomeBannerChooser() {
  const dispatch = useDispatch()
  const { error, response } = useAppSelector((state) => state.dashboard.kycStatus)
  const banner = response && bannerFor(response)
  // Most customers have nothing due: room is kept only where a banner stood before.
  const [keepsRoom, setKeepsRoom] = useState(false)
  if (response && keepsRoom !== Boolean(banner)) setKeepsRoom(Boolean(banner))

  useOnVisit(() => dispatch(kycExpiryRequest()))

  if (response || error) return banner
  return keepsRoom ? <SkeletonList count={1} padded={false} /> : <Awaited patience={PATIENCE} />
}
