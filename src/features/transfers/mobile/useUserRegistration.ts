import { useTranslation } from 'react-i18next'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_M2M_SETTINGS } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { Endpoints } from '@/core/network/endpoints'
import { useLazyRead } from '@/core/state/useOrder'
import { getApiErrorMessage } from '@/core/utils/errorTexts'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { codeRequest, type RegistrationBody, requestUserRegistration } from './state'

/** Registers a mobile number after its owner has confirmed a code sent to it. */
export function useUserRegistration({ isSignedIn, onSuccess }: { isSignedIn: boolean; onSuccess: () => void }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const encrypting = useLazyRead(codeRequest)
  const { sendWithCode } = useOrderWithCode(requestUserRegistration, {
    onSuccess,
    onError: (error) =>
      showMessage(navigation, {
        variant: 'error',
        heading: t('moneyTransfer.m2m.registration.errorHeading'),
        subHeading: getApiErrorMessage(t, error, null, '.m2m'),
        btnText: t('moneyTransfer.m2m.registration.errorSecondaryCta'),
      }),
    // The settings list the numbers that are registered.
    lost: isSignedIn ? { navTo: ROUTE_M2M_SETTINGS, btnText: t('global.settings') } : undefined,
  })

  const register = async (body: RegistrationBody) => {
    const encrypted = await encrypting.send(body.mobileNo)
    if (!encrypted.ok) return
    sendWithCode(
      { ...body, isSignedIn },
      {
        header: {
          headerText: t('moneyTransfer.m2m.registration.bottomCta'),
          progress: isSignedIn ? 0.66 : 0.75,
          onExit: () => finishJourney(),
        },
        generateOtpEndpoint: isSignedIn ? Endpoints.POSTLOGIN_M2M_OTP_GENERATE : Endpoints.PRELOGIN_M2M_OTP_GENERATE,
        generateOtpPayload: encrypted.response,
      },
    )
  }
  return { register, waiting: encrypting.waiting }
}
