import { ROUTE_PRELOGIN_OTP } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { maskMobile } from '@/core/utils/masks'
import { OtpStep } from '../components/OtpStep'
import { validateOTPRequest } from '../state'

type Props = ScreenProps<typeof ROUTE_PRELOGIN_OTP>

/** Asks for the code that identifies a customer before sign-in. */
export default function PreLoginOTPScreen({ route }: Props) {
  const otpConfig = route.params?.otpConfig
  const customer = otpConfig?.apiPayload
  return (
    <OtpStep
      otpConfig={otpConfig}
      // The bank may send the whole number, which a stranger with the card's details must not see.
      mobileNumber={maskMobile(customer?.mobileNumber)}
      generateUrl={Endpoints.PRELOGIN_OTP_GENERATE_ENDPOINT}
      generationPayload={customer}
      requestWith={(proof) => validateOTPRequest(Endpoints.PRELOGIN_OTP_VERIFY_ENDPOINT, { ...customer, ...proof })}
    />
  )
}
