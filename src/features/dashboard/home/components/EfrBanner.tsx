import { NAVIGATOR_EFRCheck } from '@/core/navigation/routeNames'
import { getEfrTitleConfig } from '../bannerConfigs'
import { StatusBanner } from './StatusBanner'

/** The customer is to confirm who it is by a face check. */
export const EfrBanner = () => (
  <StatusBanner testID="EfrBanner" configOf={getEfrTitleConfig} opens={NAVIGATOR_EFRCheck} />
)
