import { LogoLoader } from '@/core/components'
import { useAppReady } from '@/core/device/useAppReady'
import type { ScreenProps } from '@/core/navigation/screenProps'
import '../../../registration/texts'
import UsernameLoginScreen from '../../../signIn/screens/UsernameLoginScreen'
import { FirstTimeSignInView } from '../components/FirstTimeSignInView'

/** The sign-in without the drawer menu. */
export default function UsernameScreen({ navigation }: ScreenProps) {
  const { ready, device } = useAppReady()
  if (!ready) return <LogoLoader />
  return device.firstTime ? (
    <FirstTimeSignInView navigation={navigation} />
  ) : (
    <UsernameLoginScreen navigation={navigation} />
  )
}
