import { useTranslation } from 'react-i18next'
import { CheckField, Page, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import {
  type ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO,
  ROUTE_PIMCHILD_ETB_ONBOARDING_EID,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { isValidEmail, isValidMobileNo } from '@/core/utils/validators'
import { MobileField } from '@/features/applicant/fields'
import { EFROCRAPIErrorCodes } from '@/features/identity/shared/errorCodes'
import { showError } from '../errors'
import { pimEtbChildOnBoardingContactInfo, useChildOnboardingInfo } from '../state'

export default function ChildContactInfoScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO>) {
  const { application } = route.params
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.etbChildOnboarding.contact')
  const { setChildInfoData } = useChildOnboardingInfo()
  const form = useForm(
    { mobileNumber: '', emailId: '' },
    {
      mobileNumber: (number) => !isValidMobileNo(number) && t('codes.oza.efrOnboarding.contactDetails.mobileError'),
      emailId: (email) => !isValidEmail(email) && t('codes.oza.efrOnboarding.contactDetails.emailError'),
    },
    { keeps: application },
  )
  const consent = useForm({ receiveOffers: false }, {}, { keeps: false })
  const { send, waiting } = useOrder(pimEtbChildOnBoardingContactInfo, {
    onLost: showError,
    onError: (error) =>
      error.errorCode === EFROCRAPIErrorCodes.E_JOURNEY_REGESTED_MOBILE_MISMATCH
        ? form.refuse('mobileNumber', text('mobileTaken'))
        : showError(error),
    onSuccess: ({ appRefId = '' }, sent) => {
      setChildInfoData('appRefId', appRefId)
      setChildInfoData('mobileNumber', sent.mobileNumber)
      setChildInfoData('emailId', sent.emailId)
      setChildInfoData('receiveOffers', consent.values.receiveOffers)
      navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_EID, { application })
    },
  })
  const next = form.submit(send)
  return (
    <Page
      title={text('header')}
      progress={0.2}
      heading={text('title')}
      intro={text('intro')}
      action={{ label: t('common.continue'), onPress: next, loading: waiting }}
    >
      <MobileField label={text('mobile')} {...form.text('mobileNumber')} />
      <TextField
        label={text('email')}
        keyboardType="email-address"
        autoCapitalize="none"
        {...form.text('emailId')}
        onChangeText={(email) => form.set('emailId', email.trim())}
      />
      <CheckField label={text('receiveOffers')} {...consent.choice('receiveOffers')} />
    </Page>
  )
}
