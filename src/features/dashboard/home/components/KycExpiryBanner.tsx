import { NAVIGATOR_KYC } from '@/core/navigation/routeNames'
import { daysUntil } from '@/core/utils/dates'
import type { KycStatus } from '@/features/customerStatus/state'
import { getKYCTileConfig } from '../bannerConfigs'
import { StatusBanner } from './StatusBanner'

/** Asks the customer to update their details. */
export const KycExpiryBanner = ({ status }: { status: KycStatus }) => (
  <StatusBanner
    status={status}
    testID="KycExpiryBanner"
    configOf={(category, theme, t) => getKYCTileConfig(category, theme, t, daysUntil(status.kycExpiryDate) < 0)}
    opens={NAVIGATOR_KYC}
  />
)
