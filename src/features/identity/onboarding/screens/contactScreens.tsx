/*
 * Takes the applicant's contact details and confirms the mobile number with a one-time code. The
 * first screen passes its payload to the second through the route's parameters, not the store, and
 * the second sends it with the request for a code. A validated code stores the application's
 * reference and any Emirates ID data read earlier, then leads to the Emirates ID step.
 */
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { EfrAdjustEventNames } from '@/core/analytics/attribution'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { CheckField, Page, rules, TextField, useForm } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_ONBOARDING_CAPTURE_VERIFY_EID, ROUTE_ONBOARDING_OTP_GENERATING } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { useAppSelector } from '@/core/state/useAppSelector'
import { maskMobile } from '@/core/utils/masks'
import { isValidEmail, isValidMobileNo } from '@/core/utils/validators'
import { CodeStep } from '@/features/applicant/code/CodeStep'
import { handleEFRError } from '../../shared/handleEFRError'
import { type CodeAnswer, efrOtp, setCustomerInfo } from '../state'
import '../texts'
import { MobileField } from '@/features/applicant/fields'

export function ContactDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const form = useForm(
    { mobileNumber: '', email: '', promoCode: '', receiveOffers: false },
    {
      // A validator gives `false` for a good value and the message itself for a bad one.
      mobileNumber: (number) => !isValidMobileNo(number) && t('codes.oza.efrOnboarding.contactDetails.mobileError'),
      // The email is trimmed as it is typed: the field's `onChangeText` stands after the spread of
      // `form.text('email')` and so wins over any handler in it. Moving it before the spread could
      // bring the spaces back.
      email: (email) => !isValidEmail(email) && t('codes.oza.efrOnboarding.contactDetails.emailError'),
      promoCode: rules.minLength(2, t('codes.oza.efrOnboarding.contactDetails.promoCodeError')),
    },
  )
  // The box asks for consent, while the request carries the opposite: an untouched box gives
  // `doNotCall: true`, a ticked one `false`. `receiveOffers` itself is taken out of the payload.
  const next = form.submit(({ receiveOffers, ...contact }) =>
    navigation.navigate(ROUTE_ONBOARDING_OTP_GENERATING, {
      apiPayload: { ...contact, selectedProductCode: 'DFLTAC', doNotCall: !receiveOffers },
    }),
  )
  return (
    <Page
      title={t('codes.oza.efrOnboarding.contactDetails.header')}
      progress={0.05}
      heading={t('codes.oza.efrOnboarding.contactDetails.heading')}
      intro={t('codes.oza.efrOnboarding.contactDetails.intro')}
      action={{ label: t('codes.oza.efrOnboarding.nextButtonLabel'), onPress: next }}
    >
      <MobileField
        label={t('codes.oza.efrOnboarding.contactDetails.mobile')}
        autoComplete="tel"
        {...form.text('mobileNumber')}
      />
      <TextField
        label={t('codes.oza.efrOnboarding.contactDetails.email')}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        {...form.text('email')}
        onChangeText={(text) => form.set('email', text.trim())}
      />
      <TextField
        label={t('codes.oza.efrOnboarding.contactDetails.promoCode')}
        autoCapitalize="characters"
        maxLength={20}
        {...form.text('promoCode')}
      />
      <CheckField label={t('codes.oza.efrOnboarding.contactDetails.receiveOffers')} {...form.choice('receiveOffers')} />
    </Page>
  )
}

export function OnboardingOtpScreen({ navigation, route }: ScreenProps<typeof ROUTE_ONBOARDING_OTP_GENERATING>) {
  // This screen can't open without its parameters, since the payload has no default.
  const { apiPayload } = route.params
  const { t } = useTranslation()
  const dispatch = useDispatch()
  // The slice that `efrOtp.reducer` fills. `CodeStep` gets both, so they have to stay a pair.
  const state = useAppSelector(({ accountOnboarding }) => accountOnboarding.otpGeneration)
  const { fireEfrAdjustEvent, setEfrEventParams } = useEfrAnalytics()
  // Runs once the code is accepted. The reference falls back to an empty string, so neither the
  // analytics nor the store receives `undefined`.
  const begin = ({ appRefId = '', resumeCustomerDetails }: CodeAnswer) => {
    fireEfrAdjustEvent(EfrAdjustEventNames.ZOTP_complete)
    setEfrEventParams([{ key: ExtraEventParams.APPLICATION_ID, value: appRefId }])
    // The answer names the data `ocrPropertiesDto`, and the store keeps it as `properties`.
    // Without an earlier application `properties` is undefined, but the object around it is still
    // there.
    dispatch(
      setCustomerInfo({ appRefId, resumeCustomerDetails: { properties: resumeCustomerDetails?.ocrPropertiesDto } }),
    )
    finishJourney(ROUTE_ONBOARDING_CAPTURE_VERIFY_EID)
  }
  // Leaves the code step before the error is handled, so the applicant is back at the contact
  // details.
  const stop = (errorCode: string) => {
    navigation.goBack()
    handleEFRError({ errorCode })
  }
  // The country prefix 971 is added for the masked number on display only; the request sends the
  // number as the route carried it.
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
