import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { CheckField, Page, rules, TextField, useForm } from '@/core/components'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_CASA_LOGIN_OTP } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { endApplication } from '@/core/network/tokens'
import { useAppSelector } from '@/core/state/useAppSelector'
import { isValidMobileNo } from '@/core/utils/validators'
import { MobileField } from '@/features/applicant/fields'
import { useStep } from '../../useStep'
import { contactInfoSelector, setContactInfoFieldValue } from '../state'

export default function ContactInfoScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { logAnalyticEvents } = useStep('ContactDetails', 'ContactInfo', {
    adjustEventName: 'ZContact_info',
    adjustVelmoraEventName: 'Step_3_Contact_Info',
    gaEventName: 'CASA_Contact_ContactInfo_PageLoaded',
  })
  // Another number means another application.
  useOnFocus(endApplication)
  const form = useForm(
    useAppSelector(contactInfoSelector),
    {
      mobileNumber: (number) => !isValidMobileNo(number) && t('codes.casa.onboarding.contactInfo.mobileError'),
      email: [rules.required(), rules.email()],
      promoCode: rules.atMost(20),
    },
    { keeps: CUSTOMER },
  )

  const next = form.submit((contact) => {
    for (const [field, value] of Object.entries(contact)) dispatch(setContactInfoFieldValue(field, value))
    logAnalyticEvents({ adjustEventName: 'Zcontact_info_completed', gaEventName: 'CASA_Contact_ContactInfo_Next' })
    navigation.navigate(ROUTE_CASA_LOGIN_OTP)
  })

  return (
    <Page
      title={t('codes.casa.onboarding.contactInfo.heading')}
      progress={0.05}
      heading={t('codes.casa.onboarding.contactInfo.title')}
      intro={t('codes.casa.onboarding.contactInfo.intro')}
      action={{ label: t('codes.casa.onboarding.nextButtonLabel'), onPress: next }}
    >
      <MobileField
        label={t('codes.casa.onboarding.contactInfo.mobile')}
        autoComplete="tel"
        {...form.text('mobileNumber')}
      />
      <TextField
        label={t('codes.casa.onboarding.contactInfo.email')}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        {...form.text('email')}
      />
      <TextField
        label={t('codes.casa.onboarding.contactInfo.promoCode')}
        autoCapitalize="characters"
        {...form.text('promoCode')}
      />
      <CheckField label={t('codes.casa.onboarding.contactInfo.receiveOffers')} {...form.choice('receiveOffers')} />
    </Page>
  )
}
