import { LogoLoader } from '@/core/components'
import { completeSignIn } from '@/core/navigation/linking'
import { finishJourney } from '@/core/navigation/navigationService'
import { BIOMETRIC_SCREEN, ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { isLoggedIn } from '@/core/network/tokens'
import { useAppSelector } from '@/core/state/useAppSelector'
import { BIOMETRIC_USAGE_VARIANT } from '../../shared/types'

/** Opens the biometric setup. That needs a session: without one it opens the sign-in, which offers the same setup. */
export default function EnableFaceScreen({ navigation }: ScreenProps) {
  const { support, enrolled, registered } = useAppSelector((state) => state.device.biometrics)

  useOnMount(() => {
    if (!isLoggedIn()) finishJourney(ROUTE_LOGIN_SETUP_USERNAME)
    else if (!support || !enrolled || registered) completeSignIn()
    else navigation.replace(BIOMETRIC_SCREEN, { biometricVariant: BIOMETRIC_USAGE_VARIANT.LOGIN })
  })

  return <LogoLoader />
}
