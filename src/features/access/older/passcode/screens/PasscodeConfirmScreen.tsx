import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_ENABLE_FACE } from '@/core/navigation/routeNames'
import { PASSCODE_MODE } from '../components/PasscodePad'
import { PasscodePage } from '../components/PasscodePage'

export default function PasscodeConfirmScreen() {
  return <PasscodePage mode={PASSCODE_MODE.CONFIRM} onComplete={() => finishJourney(ROUTE_ENABLE_FACE)} />
}
