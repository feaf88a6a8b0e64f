import { useEffect } from 'react'
import { LogoLoader } from '@/core/components'
import { useBiometricInfo } from '@/core/device/useBiometricInfo'
import { BIOMETRIC_SCREEN, ROUTE_BIOMETRIC_SETTINGS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BIOMETRIC_USAGE_VARIANT } from '../../shared/types'

const PATIENCE = 2000

/** Takes a customer who has just got a wallet to the screen that fits the phone. */
export default function WalletBiometricRedirect({ navigation }: ScreenProps) {
  const { ready, support, enrolled } = useBiometricInfo()

  useEffect(() => {
    if (!ready || !support) return
    const screen = enrolled ? BIOMETRIC_SCREEN : ROUTE_BIOMETRIC_SETTINGS
    navigation.replace(screen, { biometricVariant: BIOMETRIC_USAGE_VARIANT.VEVO })
  }, [ready, support, enrolled, navigation])

  // A phone without any biometry has nothing to set up.
  useEffect(() => {
    const timer = setTimeout(() => navigation.goBack(), PATIENCE)
    return () => clearTimeout(timer)
  }, [navigation])

  return <LogoLoader />
}
