import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useBiometricInfo } from '@/core/device/useBiometricInfo'
import { useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { GroundPage } from '../../ground/GroundPage'
import { useDeviceRegistrationKey } from '../../biometrics/useDeviceRegistrationKey'
import { PreLoginHeader } from '../../landing/components/PreLoginHeader'
import { LoginFormView } from '../components/LoginFormView'
import { LoginLoader } from '../components/LoginLoader'
import { MaintenanceNotices } from '../components/MaintenanceNotices'
import { onBioSignIn } from '../onBioSignIn'
import '../../texts'
import { useAfterSignIn } from '../useAfterSignIn'
import { useLoginForm } from '../useLoginForm'
import { useSignIn } from '../useSignIn'

type Props = {
  navigation: NavigationProp<ParamListBase>
  /** In place of the one with the way into the drawer. */
  header?: ReactNode
  /** Stands below the form. */
  postForm?: ReactNode
}

/** Sign-in by user name and password. */
export default function UsernameLoginScreen({ navigation, header, postForm }: Props) {
  const { t } = useTranslation()
  const device = useSelector((state: RootState) => state.device.info)
  const biometric = useBiometricInfo()
  const { secret } = useDeviceRegistrationKey()
  const { fields, request, isSubmitDisabled, loggedIn } = useLoginForm()
  const goOn = useAfterSignIn(navigation, biometric)
  const { signInRequest, signInLoading } = useSignIn({
    navigation,
    t,
    loggedIn: (answer) => {
      loggedIn(answer)
      goOn(answer)
    },
  })

  return (
    <>
      <GroundPage header={header ?? <PreLoginHeader navigation={navigation} />}>
        <MaintenanceNotices />
        <Spacer size="xxl" />
        <Text variant="heading3" role="heading">
          {t('signin.title')}
        </Text>
        <Spacer size="lg" />
        <LoginFormView
          {...fields}
          nav={navigation}
          onLogin={() => signInRequest(request)}
          isSubmitDisabled={isSubmitDisabled}
          signInLoading={signInLoading}
          biometric={biometric}
          bioValue={biometric.enableBiometric}
          onBiometricChange={biometric.setEnableBiometric}
          onBioLogin={() => onBioSignIn(biometric.enableBiometric, device, signInRequest, navigation, false, secret)}
          firstTime={device.firstTime === true}
        />
        {postForm && (
          <>
            <Spacer size="lg" />
            {postForm}
          </>
        )}
      </GroundPage>
      {signInLoading && <LoginLoader />}
    </>
  )
}
