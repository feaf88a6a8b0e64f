import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { analyticsLogin } from '@/core/analytics/analyticsActions'
import { setFirstTime as storeFirstTime } from '@/core/device/deviceInfo'
import { useNotificationPermission } from '@/core/gates/useNotificationPermission'
import type { Navigation } from '@/core/navigation/screenProps'
import type { SignInResponse } from '@/core/session/sessionActions'
import { useSession } from '@/core/session/useSession'
import { setFirstTime } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useSaveTnC } from '../terms/useSaveTnC'
import type { BiometricInfo } from './components/BiometricCallOuts'
import { next } from './next'

type Terms = 'custtnc' | 'custbio'

/** The bank's names for the accepted versions. */
const properties: Record<Terms, string> = { custtnc: 'tnCVersion', custbio: 'bioTnCVersion' }

/** Runs after an accepted sign-in: stores the session, asks for each set of new terms, then opens the home page. */
export function useAfterSignIn(navigation: Navigation, biometric: BiometricInfo) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { saveSession } = useSession()
  // The `firstTime` of the device's info ends with any sign-out, also of a customer who hasn't accepted the terms.
  const { deeplinkInitialObj, firstTime } = useAppSelector((state) => state.app.setup)
  const { checkIfPermissionDialogRequired } = useNotificationPermission()
  const { saveTnC } = useSaveTnC()

  const response = useRef<SignInResponse>({})
  const accept =
    (terms: Terms) =>
    async ({ tncVersion }: { tncVersion: string }) => {
      if (!(await saveTnC({ prop: properties[terms], tncVersion }))) return
      response.current = { ...response.current, [terms]: { tncAlreadyAccepted: true } }
      // From now on the app starts with the sign-in.
      storeFirstTime(false)
      dispatch(setFirstTime(false))
      goOn(true)
    }

  /** The bank asks again at the next sign-in. Until then the customer isn't kept out for an optional service. */
  const declineBiometrics = () => {
    response.current = { ...response.current, custbio: {} }
    goOn(true)
  }

  const goOn = (firstTimeAccepted: boolean): void =>
    next(
      {
        data: response.current,
        navigation,
        callBacks: {
          onTnCAccepted: accept('custtnc'),
          onBioTnCAccepted: accept('custbio'),
          onBioTnCDeclined: declineBiometrics,
        },
        biometric,
        deviceInfo: { firstTime: firstTime === true },
        isNotiPermissionVisible: checkIfPermissionDialogRequired,
        firstTimeAccepted,
        deeplinkInitialObj,
      },
      t,
    )

  return (accepted: SignInResponse) => {
    response.current = accepted
    saveSession(accepted)
    const { hashedCif, userType, userSegments } = accepted
    dispatch(analyticsLogin({ hashedCif, userType, userSegments }))
    goOn(false)
  }
}
