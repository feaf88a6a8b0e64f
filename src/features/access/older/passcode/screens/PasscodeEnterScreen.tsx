import { authenticate } from '@/core/device/biometrics'
import { ROUTE_LOGIN_SETUP_USERNAME, ROUTE_PASSCODE_SELECT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { OPTION_KEY, type PasscodeKey } from '../components/Keypad'
import { PASSCODE_MODE } from '../components/PasscodePad'
import { PasscodePage } from '../components/PasscodePage'

/** Asks for the current passcode before the customer may choose another. */
export default function PasscodeEnterScreen({ navigation }: ScreenProps) {
  const goOn = () => navigation.replace(ROUTE_PASSCODE_SELECT, { isOwner: true })

  const openAlternative = async (key: PasscodeKey) => {
    if (key === OPTION_KEY.HELP) navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME)
    else if ((await authenticate()).success) goOn()
  }

  return <PasscodePage mode={PASSCODE_MODE.ENTER} onComplete={goOn} onNavigate={openAlternative} />
}
