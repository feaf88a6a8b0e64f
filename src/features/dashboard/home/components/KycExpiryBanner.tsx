import { NAVIGATOR_KYC } from '@/core/navigation/routeNames'
import { getKYCTileConfig } from '../bannerConfigs'
import { StatusBanner } from './StatusBanner'

/** The customer's details are to be updated. */
export const KycExpiryBanner = () => (
  <StatusBanner testID="KycExpiryBanner" configOf={getKYCTileConfig} opens={NAVIGATOR_KYC} />
)
