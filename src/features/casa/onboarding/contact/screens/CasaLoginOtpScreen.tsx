import { Page } from '@/core/components'
import { ROUTE_CASA_LOGIN_EMAIL_OTP } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { useAppSelector } from '@/core/state/useAppSelector'
import { maskMobile } from '@/core/utils/masks'
import { CodeStep } from '@/features/applicant/code/CodeStep'
import { contactInfoSelector, otpGeneration } from '../state'
import { useCodePage } from '../useCodePage'

export default function CasaLoginOtpScreen({ navigation }: ScreenProps) {
  const { mobileNumber: national, ...contact } = useAppSelector(contactInfoSelector)
  const state = useAppSelector(({ casa }) => casa.otpGeneration)
  const { title, exits } = useCodePage('MobileOTP', {
    adjustEventName: 'ZOTP_verification',
    adjustVelmoraEventName: 'Step_4_OTP',
    gaEventName: 'CASA_OTP_Mobile_PageLoaded',
  })
  const mobileNumber = `971${national}`
  return (
    <Page title={title} progress={0.1}>
      <CodeStep
        otp={otpGeneration}
        state={state}
        mobileNumber={maskMobile(mobileNumber)}
        generate={{ url: Endpoints.CASA_GENERATE_OTP_ENDPOINT, mobileNumber, ...contact }}
        regenerate={{ url: Endpoints.CASA_REGENRATE_OTP_ENDPOINT }}
        validate={(otp) => ({ url: Endpoints.CASA_VERIFY_OTP_ENDPOINT, otp })}
        onValidated={() => navigation.replace(ROUTE_CASA_LOGIN_EMAIL_OTP)}
        {...exits}
      />
    </Page>
  )
}
