import { ROUTE_POSTLOGIN_OTP } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { useAppSelector } from '@/core/state/useAppSelector'
import { maskMobile } from '@/core/utils/masks'
import { OtpStep } from '../components/OtpStep'
import { triggerOTPDrivenAPIRequest } from '../state'

const toOtherNumber: unknown[] = [Endpoints.POSTLOGIN_M2M_OTP_GENERATE, Endpoints.PRELOGIN_M2M_OTP_GENERATE]

/** Asks a signed-in customer for the code that confirms an operation, and sends the operation with it. */
export default function PostLoginOTPScreen({ route }: ScreenProps<typeof ROUTE_POSTLOGIN_OTP>) {
  const { otpConfig = {} } = route.params ?? {}
  const { apiEndpointUrl = Endpoints.POSTLOGIN_OTP_VERIFY_ENDPOINT, method = 'POST', apiPayload } = otpConfig
  const { sessionInfo, authCardJourney } = useAppSelector((state) => state.auth)
  // A customer who replaces temporary credentials has no session yet. The number then comes from the card check.
  const number = sessionInfo.selectedItem?.mobileNumber ?? String(authCardJourney.selectedItem?.mobileNumber ?? '')
  const isOtherNumber = toOtherNumber.includes(otpConfig.generateOtpEndpoint)
  return (
    <OtpStep
      otpConfig={otpConfig}
      customNumber={isOtherNumber}
      mobileNumber={isOtherNumber ? '' : maskMobile(number)}
      generateUrl={Endpoints.POSTLOGIN_OTP_GENERATE_ENDPOINT}
      requestWith={(proof) => triggerOTPDrivenAPIRequest(apiEndpointUrl, method, { ...apiPayload, ...proof })}
    />
  )
}
