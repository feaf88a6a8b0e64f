import { useTranslation } from 'react-i18next'
import { CheckField, Page, rules, TextField, useForm } from '@/core/components'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_ONBOARDING_OTP_GENERATING } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { endApplication } from '@/core/network/tokens'
import { isValidEmail, isValidMobileNo } from '@/core/utils/validators'
import { MobileField } from '@/features/applicant/fields'

export default function ContactDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  // Changing the number starts a new application.
  useOnFocus(endApplication)
  const form = useForm(
    { mobileNumber: '', email: '', promoCode: '' },
    {
      mobileNumber: (number) => !isValidMobileNo(number) && t('codes.oza.efrOnboarding.contactDetails.mobileError'),
      email: (email) => !isValidEmail(email) && t('codes.oza.efrOnboarding.contactDetails.emailError'),
      promoCode: [rules.minLength(2, t('codes.oza.efrOnboarding.contactDetails.promoCodeError')), rules.atMost(20)],
    },
    { keeps: CUSTOMER },
  )
  const consent = useForm({ receiveOffers: false }, {}, { keeps: false })
  const next = form.submit((contact) =>
    navigation.navigate(ROUTE_ONBOARDING_OTP_GENERATING, {
      apiPayload: { ...contact, selectedProductCode: 'DFLTAC', doNotCall: !consent.values.receiveOffers },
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
      />
      <TextField
        label={t('codes.oza.efrOnboarding.contactDetails.promoCode')}
        autoCapitalize="characters"
        {...form.text('promoCode')}
      />
      <CheckField
        label={t('codes.oza.efrOnboarding.contactDetails.receiveOffers')}
        {...consent.choice('receiveOffers')}
      />
    </Page>
  )
}
