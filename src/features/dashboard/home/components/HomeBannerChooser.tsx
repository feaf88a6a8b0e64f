import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { SkeletonList } from '@/core/components'
import { NAVIGATOR_EFRCheck, NAVIGATOR_KYC, NAVIGATOR_PROFILE_SECTION } from '@/core/navigation/routeNames'
import { isRouteDeclared } from '@/core/navigation/screens'
import { type KycStatus, kycExpiryRequest } from '../../activation/state'
import { BannerType } from '../bannerConfigs'
import { EfrBanner } from './EfrBanner'
import { IdExpiryBanner } from './IdExpiryBanner'
import { KycExpiryBanner } from './KycExpiryBanner'

/** The banner for what is due, while the journey that it leads to is there. */
function bannerFor({ expiryType, enableLiveness }: KycStatus) {
  const [Banner, opens] =
    expiryType === BannerType.KYC_EXPIRY_BANNER
      ? [KycExpiryBanner, NAVIGATOR_KYC]
      : expiryType === BannerType.ID_EXPIRY_BANNER
        ? enableLiveness
          ? [EfrBanner, NAVIGATOR_EFRCheck]
          : [IdExpiryBanner, NAVIGATOR_PROFILE_SECTION]
        : []
  return opens && isRouteDeclared(opens) ? Banner : undefined
}

/** One banner under the greeting, when the customer's details or identity document want attention. */
export function HomeBannerChooser() {
  const dispatch = useDispatch()
  const { loading, response } = useSelector((state: RootState) => state.dashboard.kycStatus)
  const Banner = response ? bannerFor(response) : undefined
  // Most customers have nothing due: room is kept only where a banner stood before.
  const [keepsRoom, setKeepsRoom] = useState(false)
  if (response && keepsRoom !== Boolean(Banner)) setKeepsRoom(Boolean(Banner))

  useFocusEffect(
    useCallback(() => {
      dispatch(kycExpiryRequest())
    }, [dispatch]),
  )

  if (Banner) return <Banner />
  return loading && keepsRoom ? <SkeletonList count={1} padded={false} /> : null
}
