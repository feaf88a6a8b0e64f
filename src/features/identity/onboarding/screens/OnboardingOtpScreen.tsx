import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { EfrAdjustEventNames } from '@/core/analytics/attribution'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_ONBOARDING_CAPTURE_VERIFY_EID, ROUTE_ONBOARDING_OTP_GENERATING } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { useAppSelector } from '@/core/state/useAppSelector'
import { maskMobile } from '@/core/utils/masks'
import { CodeStep } from '@/features/applicant/code/CodeStep'
import { handleEFRError } from '../../shared/handleEFRError'
import { type CodeAnswer, efrOtp, setCustomerInfo } from '../state'

export default function OnboardingOtpScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_ONBOARDING_OTP_GENERATING>) {
  const { apiPayload } = route.params
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const state = useAppSelector(({ accountOnboarding }) => accountOnboarding.otpGeneration)
  const { fireEfrAdjustEvent, setEfrEventParams } = useEfrAnalytics()
  const begin = ({ appRefId = '', resumeCustomerDetails }: CodeAnswer) => {
    fireEfrAdjustEvent(EfrAdjustEventNames.ZOTP_complete)
    setEfrEventParams([
      { key: ExtraEventParams.APPLICATION_ID, value: appRefId },
      { key: ExtraEventParams.PROMO_CODE, value: apiPayload.promoCode },
    ])
    dispatch(
      setCustomerInfo({ appRefId, resumeCustomerDetails: { properties: resumeCustomerDetails?.ocrPropertiesDto } }),
    )
    finishJourney(ROUTE_ONBOARDING_CAPTURE_VERIFY_EID)
  }
  const stop = (errorCode: string) => {
    navigation.goBack()
    handleEFRError({ errorCode })
  }
  return (
    <Page title={t('codes.oza.efrOnboarding.contactDetails.otpHeading')} progress={0.1}>
      <CodeStep
        otp={efrOtp}
        state={state}
        mobileNumber={maskMobile(`971${apiPayload.mobileNumber}`)}
        generate={{ url: Endpoints.EFR_GENERATE_OTP_ENDPOINT, ...apiPayload }}
        regenerate={{ url: Endpoints.EFR_REGENRATE_OTP_ENDPOINT }}
        validate={(otp) => ({ url: Endpoints.EFR_VERIFY_OTP_ENDPOINT, otp })}
        onValidated={begin}
        onStopped={stop}
        onLeave={() => navigation.goBack()}
      />
    </Page>
  )
}
