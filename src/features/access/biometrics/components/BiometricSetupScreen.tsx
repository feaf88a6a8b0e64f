import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { LogoLoader } from '@/core/components'
import { BIOMETRICS_KEY, clearBiometricRegistrationKey, onDeviceRegistration } from '@/core/device/biometrics'
import { setBiometricInfo } from '@/core/device/deviceActions'
import { getDevicePublishId, getDeviceSecret } from '@/core/device/deviceInfo'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import type { useAppReady } from '@/core/device/useAppReady'
import { ROUTE_BIOMETRIC_ERROR, ROUTE_TnC } from '@/core/navigation/routeNames'
import { showMessage } from '@/core/navigation/showMessage'
import { useSession } from '@/core/session/useSession'
import { setBiometric } from '@/core/state/appActions'
import type { ApiFailure } from '@/core/state/requestState'
import type { OnAccepted } from '../../signIn/next'
import { useSaveTnC } from '../../terms/useSaveTnC'
import type { BiometricScreenProps } from '../usage'
import { useBiometricRegistration } from '../useBiometricRegistration'
import { useWayOn } from '../useWayOn'
import { BiometricSetupView } from './BiometricSetupView'

type Props = BiometricScreenProps & ReturnType<typeof useAppReady>

/**
 * After these errors the customer continues without biometrics. After any other one the screen stays, for another try.
 */
const endings = ['not_available', 'lockout', 'user_cancel']

/** Registers this phone for biometric sign-in: terms, then face or finger, then the bank. */
export function BiometricSetupScreen({ navigation, route, ready, biometric, device }: Props) {
  const { biometricVariant } = route.params ?? {}
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { sessionInfo, saveSession } = useSession()
  const { hashedCif = '', registeredDevices = [] } = sessionInfo
  const goOn = useWayOn(biometricVariant)
  const { saveTnC, tncLoading } = useSaveTnC()

  const leave = () => {
    reportClick(ClickEventCodes.BIOMETRIC_REGISTRATION_SKIP)
    goOn()
  }

  const giveUp = async (error: ApiFailure) => {
    // The secret is useless unless the bank has registered it.
    await clearBiometricRegistrationKey().catch(() => undefined)
    navigation.navigate(ROUTE_BIOMETRIC_ERROR, { info: { error }, biometricVariant })
  }

  const finish = async () => {
    try {
      await SecureStorageUtils.setValue(BIOMETRICS_KEY, biometric.support)
    } catch {
      return giveUp({})
    }
    saveSession({ registeredDevices: [...registeredDevices, getDevicePublishId(device.deviceId ?? '')] })
    dispatch(setBiometric(biometric.support))
    dispatch(setBiometricInfo({ registered: true }))
    leave()
  }
  const { register, bioLoading } = useBiometricRegistration({ handlers: { onSuccess: finish, onError: giveUp } })

  const authenticateAndRegister = async () => {
    const secret = getDeviceSecret(hashedCif)
    // Storing the secret asks for a face or finger, so the bank registers only a customer who has passed that check.
    const result = await onDeviceRegistration(secret).catch(() => undefined)
    if (!result) giveUp({})
    else if (result.success) register({ ...device, hashedCif, secret })
    else if (endings.includes(result.error ?? '')) leave()
  }

  const onTnCAccepted: OnAccepted = async ({ tncVersion = '' }) => {
    navigation.goBack()
    if (await saveTnC({ prop: 'bioTnCVersion', tncVersion })) authenticateAndRegister()
  }
  const showTerms = () =>
    navigation.navigate(ROUTE_TnC, {
      config: {
        tncType: 'biometric-login',
        hideHeaderProgress: true,
        header: { headerText: t('signin.headerText') },
        onTnCAccepted,
        onDecline: (failure) => {
          navigation.goBack()
          if (failure) showMessage(navigation, failure)
        },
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
