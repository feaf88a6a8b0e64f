import { NAVIGATOR_KYC } from '@/core/navigation/routeNames'
import type { KycStatus } from '@/features/customerStatus/state'
import { getKYCTileConfig } from '../bannerConfigs'
import { StatusBanner } from './StatusBanner'

/** The customer's details are to be updated. */
export const KycExpiryBanner = ({ status }: { status: KycStatus }) => (
  <StatusBanner status={status} testID="KycExpiryBanner" configOf={getKYCTileConfig} opens={NAVIGATOR_KYC} />
)
