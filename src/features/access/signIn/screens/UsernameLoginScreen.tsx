import { type ReactNode, useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Heading } from '@/core/components/titles/Heading'
import { useBiometricInfo } from '@/core/device/useBiometricInfo'
import { BIOMETRIC_SIGNIN, ROUTE_NEW_OR_EXISTING_USER_SCREEN } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { PreLoginHeader } from '../../landing/components/PreLoginHeader'
import { GroundPage } from '../../shared/GroundPage'
import { LoginForm, type LoginFormRef } from '../components/LoginForm'
import { LoginLoader } from '../components/LoginLoader'
import { MaintenanceNotice } from '../components/MaintenanceNotice'
import { SessionEndNotice } from '../components/SessionEndNotice'
import { onBioSignIn } from '../onBioSignIn'
import { useAfterSignIn } from '../useAfterSignIn'
import { useSignIn } from '../useSignIn'

type Props = {
  navigation: Navigation
  /** `BioSignIn`: the sign-in by finger or face failed, and the customer continues here. */
  route?: { params?: { BioSignIn?: boolean } }
  /** Replaces the header with the menu button. */
  header?: ReactNode
  /** Shown below the form. */
  postForm?: ReactNode
}

/** Sign-in by user name and password. */
export default function UsernameLoginScreen({ navigation, route, header, postForm }: Props) {
  const { t } = useTranslation()
  const device = useAppSelector((state) => state.device.info)
  const biometric = useBiometricInfo()
  const form = useRef<LoginFormRef>(null)
  const goOn = useAfterSignIn(navigation, biometric)
  const { signInRequest, signInLoading } = useSignIn({
    navigation,
    t,
    loggedIn: (response) => {
      form.current?.loggedIn(response)
      goOn(response)
    },
    needsNewPassword: () => form.current?.clearPassword(),
  })

  // People without a login can open an account on the welcome page.
  const goBack = () => {
    // The drawer keeps this screen mounted, and somebody else may open it next.
    form.current?.clearPassword()
    navigation.navigate(biometric.registered ? BIOMETRIC_SIGNIN : ROUTE_NEW_OR_EXISTING_USER_SCREEN)
  }

  const comesFromBiometrics = route?.params?.BioSignIn
  useEffect(() => {
    if (comesFromBiometrics) form.current?.focusUserName()
  }, [comesFromBiometrics])

  return (
    <>
      <GroundPage header={header ?? <PreLoginHeader navigation={navigation} onBack={goBack} />}>
        <MaintenanceNotice />
        <SessionEndNotice />
        <Spacer size="xxl" />
        <Heading variant="heading3">{t('signin.title')}</Heading>
        <Spacer size="lg" />
        <LoginForm
          ref={form}
          onLogin={signInRequest}
          navigation={navigation}
          biometric={biometric}
          onBioLogin={() => onBioSignIn(biometric.enableBiometric, device, signInRequest, navigation, signInLoading)}
          firstTime={device.firstTime === true}
          postForm={
            postForm && (
              <>
                <Spacer size="lg" />
                {postForm}
              </>
            )
          }
        />
      </GroundPage>
      {signInLoading && <LoginLoader />}
    </>
  )
}
