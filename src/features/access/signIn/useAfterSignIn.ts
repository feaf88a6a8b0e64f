import { useEffect, useEffectEvent, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { setFirstTime } from '@/core/device/deviceInfo'
import { useNotificationPermission } from '@/core/gates/useNotificationPermission'
import type { Navigation } from '@/core/navigation/screenProps'
import type { SignInResponse } from '@/core/session/sessionActions'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useSaveTnC } from '../terms/saveTnc'
import type { BiometricInfo } from './components/BiometricCallOuts'
import { next } from './next'

type Terms = 'custtnc' | 'custbio'

/** The names under which the bank keeps the accepted versions. */
const properties: Record<Terms, string> = { custtnc: 'tnCVersion', custbio: 'bioTnCVersion' }

/** What follows an accepted sign-in: the session is kept, new terms are accepted one after the other, then comes home. */
export function useAfterSignIn(navigation: Navigation, biometric: BiometricInfo) {
  const { t } = useTranslation()
  const { saveSession } = useSession()
  const { deeplinkInitialObj } = useAppSelector((state) => state.app.setup)
  const deviceInfo = useAppSelector((state) => state.device.info)
  const { checkIfPermissionDialogRequired } = useNotificationPermission(navigation)
  const { saveTnC, clearTnC } = useSaveTnC()
  const saved = useAppSelector((state) => state.auth.tnc.savetnc.response)

  const answer = useRef<SignInResponse>({})
  const accepting = useRef<Terms>(undefined)
  const accept =
    (terms: Terms) =>
    ({ tncVersion }: { tncVersion: string }) => {
      accepting.current = terms
      saveTnC({ prop: properties[terms], tncVersion })
    }

  const goOn = (firstTimeAccepted: boolean) =>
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

  const goOnAfterTerms = useEffectEvent(() => {
    const terms = accepting.current
    if (!terms) return
    accepting.current = undefined
    clearTnC()
    answer.current = { ...answer.current, [terms]: { tncAlreadyAccepted: true } }
    // From now on the app opens on the sign-in.
    setFirstTime(false)
    goOn(true)
  })
  useEffect(() => {
    if (saved !== null) goOnAfterTerms()
  }, [saved])

  return (accepted: SignInResponse) => {
    answer.current = accepted
    saveSession(accepted)
    goOn(false)
  }
}
