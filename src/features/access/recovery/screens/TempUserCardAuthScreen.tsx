import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import {
  ROUTE_CARD_AUTH_TMP_DBC,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_POSTLOGIN_OTP,
  ROUTE_SIGNUP_USERNAME,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { type OtpConfig, resetOTPData } from '../../otp/state'
import { getType } from '../../registration/cardAuthForms'
import { CardAuthForm } from '../../registration/components/CardAuthForm'
import { CardAuthType } from '../../shared/types'

const type = CardAuthType.GENERATE_TEMP_USERNAME_PASSWORD_CIF_ACC

/** `identifier` is the temporary user name. */
type Props = ScreenProps<typeof ROUTE_CARD_AUTH_TMP_DBC>

/** Identifies a customer who has signed in with temporary credentials from a branch or cash machine. */
export default function TempUserCardAuthScreen({ route, navigation }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const headerText = t('tmpUser.ATM.header')
  const form = getType(type, t)?.data ?? { fields: {} }

  const openCodeStep = () => {
    dispatch(resetOTPData())
    const otpConfig: OtpConfig = {
      header: { headerText, progress: 0.25 },
      apiEndpointUrl: Endpoints.POSTLOGIN_OTP_VERIFY_ENDPOINT,
      apiPayload: {},
      journeyInitiator: { route: ROUTE_LOGIN_SETUP_USERNAME, btnText: t('lable.login') },
      onSuccessHandler: () =>
        navigation.navigate(ROUTE_SIGNUP_USERNAME, { type: CardAuthType.GENERATE_TEMP_USERNAME_PASSWORD }),
    }
    navigation.navigate(ROUTE_POSTLOGIN_OTP, { otpConfig })
  }

  return (
    <Page title={headerText} progress={0.3}>
      <CardAuthForm
        type={type}
        form={form}
        navigation={navigation}
        extraData={{ username: { apicode: 'username', apivalue: '', value: route.params?.identifier ?? '' } }}
        onSuccess={openCodeStep}
      />
    </Page>
  )
}
