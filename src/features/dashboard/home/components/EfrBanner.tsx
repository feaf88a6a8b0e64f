import { NAVIGATOR_EFRCheck } from '@/core/navigation/routeNames'
import type { KycStatus } from '@/features/customerStatus/state'
import { getEfrTitleConfig } from '../bannerConfigs'
import { StatusBanner } from './StatusBanner'

/** Asks the customer to confirm their identity with a face check. */
export const EfrBanner = ({ status }: { status: KycStatus }) => (
  <StatusBanner status={status} testID="EfrBanner" configOf={getEfrTitleConfig} opens={NAVIGATOR_EFRCheck} />
)
