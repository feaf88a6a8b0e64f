import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { LogoLoader } from '@/core/components'
import { authenticateWithoutFallback, BIOMETRICS_KEY, onDeviceRegistration } from '@/core/device/biometrics'
import { setBiometricInfo } from '@/core/device/deviceActions'
import { getDeviceSecret } from '@/core/device/deviceInfo'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import type { useAppReady } from '@/core/device/useAppReady'
import { ROUTE_BIOMETRIC_ERROR, ROUTE_TnC } from '@/core/navigation/routeNames'
import { setBiometric } from '@/core/state/appActions'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { OnAccepted } from '../../signIn/next'
import { useSaveTnC } from '../../terms/useSaveTnC'
import type { BiometricScreenProps } from '../usage'
import { useBiometricRegistration } from '../useBiometricRegistration'
import { useWayOn } from '../useWayOn'
import { BiometricSetupView } from './BiometricSetupView'

type Props = BiometricScreenProps & ReturnType<typeof useAppReady>

/** After these the customer goes on without biometrics; any other trouble may be tried again. */
const endings = ['not_available', 'lockout', 'user_cancel']

/** Registers this phone for biometric sign-in: terms, face or finger, the bank, and last the phone's own storage. */
export function BiometricSetupScreen({ navigation, route, ready, biometric, device }: Props) {
  const { biometricVariant } = route.params ?? {}
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const hashedCif = useAppSelector((state) => state.auth.sessionInfo.selectedItem?.hashedCif) ?? ''
  const goOn = useWayOn(biometricVariant)
  const { saveTnC, tncLoading } = useSaveTnC()
  const secret = useRef('')

  const leave = () => {
    reportClick(ClickEventCodes.BIOMETRIC_REGISTRATION_SKIP)
    goOn()
  }

  const showError = (error: ApiFailure) =>
    navigation.navigate(ROUTE_BIOMETRIC_ERROR, { info: { error }, biometricVariant })

  const keepRegistration = async () => {
    try {
      await onDeviceRegistration(secret.current)
      await SecureStorageUtils.setValue(BIOMETRICS_KEY, biometric.support)
    } catch {
      // The bank knows this phone now, but the phone could not keep its secret: it can't sign in by it.
      return showError({})
    }
    dispatch(setBiometric(biometric.support))
    dispatch(setBiometricInfo({ registered: true }))
    leave()
  }
  const { register, bioLoading } = useBiometricRegistration({
    handlers: { onSuccess: keepRegistration, onError: showError },
  })

  const askForPerson = async () => {
    const answer = await authenticateWithoutFallback().catch(() => ({ success: false, error: 'not_available' }))
    if (answer.success) {
      secret.current = getDeviceSecret(hashedCif)
      register({ ...device, hashedCif, secret: secret.current })
    } else if (endings.includes(answer.error ?? '')) leave()
  }

  const onTnCAccepted: OnAccepted = async ({ tncVersion = '' }) => {
    navigation.goBack()
    if (await saveTnC({ prop: 'bioTnCVersion', tncVersion })) askForPerson()
  }
  const showTerms = () =>
    navigation.navigate(ROUTE_TnC, {
      config: {
        tncType: 'biometric-login',
        hideHeaderProgress: true,
        header: { headerText: t('signin.headerText') },
        onTnCAccepted,
      },
    })

  return (
    <>
      {ready && (
        <BiometricSetupView biometric={biometric} btnDisabled={!ready} onSkip={leave} onAuthenticate={showTerms} />
      )}
      {(!ready || bioLoading || tncLoading) && <LogoLoader />}
    </>
  )
}
