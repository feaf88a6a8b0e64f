import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { useBiometricInfo } from '@/core/device/useBiometricInfo'
import { DeeplinkConstants } from '@/core/navigation/deepLinks'
import { handleSlideDeeplink } from '@/core/navigation/linking'
import { ROUTE_NEW_OR_EXISTING_USER_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { requestQuickBalanceAccount } from '@/core/session/sessionActions'
import { requestQuickBalance } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { whenIdle } from '@/core/utils/whenIdle'
import { PreLoginQuickLinks } from '../../biometrics/components/PreLoginQuickLinks'
import '../../biometrics/texts'
import { PreLoginHeader } from '../../landing/components/PreLoginHeader'
import { dropUnfinishedSignIn } from '../../session/dropUnfinishedSignIn'
import { GroundPage } from '../../shared/GroundPage'
import { AuthVariant } from '../../shared/types'
import { BiometricSignInPanel } from '../components/BiometricSignInPanel'
import { LoginLoader } from '../components/LoginLoader'
import { MaintenanceNotice } from '../components/MaintenanceNotice'
import { SessionEndNotice } from '../components/SessionEndNotice'
import { onBioSignIn, recognise } from '../onBioSignIn'
import { useAfterSignIn } from '../useAfterSignIn'
import { useSignIn } from '../useSignIn'

const QuickBalanceSheet = lazyComponent(async () => {
  await whenIdle()
  return (await import('../components/QuickBalanceSheet')).QuickBalanceSheet
})

/** Sign-in by finger or face on a registered phone. */
export default function BioLoginScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const device = useAppSelector((state) => state.device.info)
  const biometric = useBiometricInfo()
  const [showsBalance, showBalance] = useState(false)
  const { signInRequest, signInLoading } = useSignIn({
    navigation,
    t,
    authType: AuthVariant.SignInBio,
    loggedIn: useAfterSignIn(navigation, biometric),
  })

  const signIn = () => onBioSignIn(true, device, signInRequest, navigation, signInLoading)

  // Asks for the finger or face first, as anybody may be holding the phone.
  const openBalance = async () => {
    if (!(await recognise(navigation))) return
    // A tapped link may have opened an application meanwhile, which must not use the session of the balances.
    if (!navigation.isFocused()) return
    dispatch(requestQuickBalance())
    dispatch(requestQuickBalanceAccount(device.deviceId ?? ''))
    showBalance(true)
  }

  const closeBalance = () => {
    showBalance(false)
    dropUnfinishedSignIn()
  }

  const sendMoney = () => {
    handleSlideDeeplink({ url: DeeplinkConstants.SendMoney, navigation })
    signIn()
  }

  // People without a login can open an account on the welcome page.
  const goBack = () => navigation.navigate(ROUTE_NEW_OR_EXISTING_USER_SCREEN)

  return (
    <>
      <GroundPage header={<PreLoginHeader navigation={navigation} onBack={goBack} />}>
        <MaintenanceNotice />
        <SessionEndNotice />
        <BiometricSignInPanel
          biometric={biometric}
          navigation={navigation}
          onSignIn={signIn}
          isSigningIn={signInLoading}
          onGetQuickBalance={openBalance}
          onSendMoney={sendMoney}
        />
        <PreLoginQuickLinks navigation={navigation} />
      </GroundPage>
      <QuickBalanceSheet visible={showsBalance} onDismiss={closeBalance} />
      {signInLoading && <LoginLoader />}
    </>
  )
}
