import { useTranslation } from 'react-i18next'
import type { MessageScreenInfo } from '@/core/components'
import { ROUTE_DASHBOARD, ROUTE_POSTLOGIN_OTP } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { getApiErrorMessage } from '@/core/utils/errorTexts'
import type { OtpConfig } from '../otp/state'
import { useSignout } from '../session/useSignout'

type Change = {
  navigation: Navigation
  header: OtpConfig['header']
  apiEndpointUrl: string
  /** The sections of the success texts and of the error texts. */
  texts: string
  errorSection: string
  /** Runs when the customer leaves the success message, before the sign-out. */
  onLeave?: () => void
}

/** Has a change of user name or password confirmed by a one-time password; the customer then signs in anew. */
export function useCredentialChange({ navigation, texts, errorSection, onLeave, ...config }: Change) {
  const { t } = useTranslation()
  const { signout } = useSignout(navigation)

  const tell = (info: MessageScreenInfo) =>
    showMessage(navigation, {
      internalNavigatorEnabled: false,
      btnText: t('reset.username.backToDashboard'),
      ...info,
    })

  return (apiPayload: object) => {
    const otpConfig: OtpConfig = {
      ...config,
      apiPayload,
      onSuccessHandler: () =>
        tell({
          variant: 'success',
          heading: t(`${texts}.success.title`),
          subHeading: t(`${texts}.success.subtitle`),
          onBtnPress: () => {
            onLeave?.()
            signout()
          },
        }),
      onErrorHandler: (error) =>
        tell({
          variant: 'error',
          heading: t('codes.apiCodes.reset.maintitle'),
          subHeading: getApiErrorMessage(t, error, null, errorSection),
          onBtnPress: () => navigation.navigate(ROUTE_DASHBOARD),
        }),
    }
    navigation.navigate(ROUTE_POSTLOGIN_OTP, { otpConfig })
  }
}
