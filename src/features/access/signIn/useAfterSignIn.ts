import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { analyticsLogin } from '@/core/analytics/analyticsActions'
import { setFirstTime } from '@/core/device/deviceInfo'
import { useNotificationPermission } from '@/core/gates/useNotificationPermission'
import type { Navigation } from '@/core/navigation/screenProps'
import type { SignInResponse } from '@/core/session/sessionActions'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useSaveTnC } from '../terms/useSaveTnC'
import type { BiometricInfo } from './components/BiometricCallOuts'
import { next } from './next'

type Terms = 'custtnc' | 'custbio'

/** The names under which the bank keeps the accepted versions. */
const properties: Record<Terms, string> = { custtnc: 'tnCVersion', custbio: 'bioTnCVersion' }

/** What follows an accepted sign-in: the session is kept, new terms are accepted one after the other, then comes home. */
export function useAfterSignIn(navigation: Navigation, biometric: BiometricInfo) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { saveSession } = useSession()
  const { deeplinkInitialObj } = useAppSelector((state) => state.app.setup)
  const deviceInfo = useAppSelector((state) => state.device.info)
  const { checkIfPermissionDialogRequired } = useNotificationPermission()
  const { saveTnC } = useSaveTnC()

  const answer = useRef<SignInResponse>({})
  const accept =
    (terms: Terms) =>
    async ({ tncVersion }: { tncVersion: string }) => {
      if (!(await saveTnC({ prop: properties[terms], tncVersion }))) return
      answer.current = { ...answer.current, [terms]: { tncAlreadyAccepted: true } }
      // From now on the app opens on the sign-in.
      setFirstTime(false)
      goOn(true)
    }

  const goOn = (firstTimeAccepted: boolean): void =>
    next(
      {
        data: answer.current,
        navigation,
        callBacks: { onTnCAccepted: accept('custtnc'), onBioTnCAccepted: accept('custbio') },
        biometric,
        deviceInfo,
        isNotiPermissionVisible: checkIfPermissionDialogRequired,
        firstTimeAccepted,
        deeplinkInitialObj,
      },
      t,
    )

  return (accepted: SignInResponse) => {
    answer.current = accepted
    saveSession(accepted)
    const { hashedCif, userType, userSegments } = accepted
    dispatch(analyticsLogin({ hashedCif, userType, userSegments }))
    goOn(false)
  }
}
