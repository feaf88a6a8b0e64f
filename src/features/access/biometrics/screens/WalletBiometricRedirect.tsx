import { useEffect } from 'react'
import { LogoLoader } from '@/core/components'
import { useBiometricInfo } from '@/core/device/useBiometricInfo'
import { BIOMETRIC_SCREEN, ROUTE_BIOMETRIC_SETTINGS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BIOMETRIC_USAGE_VARIANT } from '../../shared/types'

const TIMEOUT = 2000

/** Opens the biometric screen that fits the phone, after the customer has registered for the wallet. */
export default function WalletBiometricRedirect({ navigation }: ScreenProps) {
  const { ready, support, enrolled } = useBiometricInfo()

  useEffect(() => {
    if (!ready || !support) return
    const screen = enrolled ? BIOMETRIC_SCREEN : ROUTE_BIOMETRIC_SETTINGS
    navigation.replace(screen, { biometricVariant: BIOMETRIC_USAGE_VARIANT.VEVO })
  }, [ready, support, enrolled, navigation])

  // A phone without biometric hardware has nothing to set up.
  useEffect(() => {
    const timer = setTimeout(() => navigation.goBack(), TIMEOUT)
    return () => clearTimeout(timer)
  }, [navigation])

  return <LogoLoader />
}
