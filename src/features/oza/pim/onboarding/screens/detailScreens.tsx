import { useTranslation } from 'react-i18next'
import { CheckField, Page, rules, Section, SelectField, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import type { KeyIn } from '@/core/i18n/textKeys'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_PIMCHILD_ETB_ONBOARDING_DELIVERY_ADDRESS,
  ROUTE_PIMCHILD_ETB_ONBOARDING_EID,
  ROUTE_PIMCHILD_ETB_ONBOARDING_USERNAME,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { isValidEmail, isValidMobileNo } from '@/core/utils/validators'
import { CountryCodeField, MobileField } from '@/features/applicant/fields'
import { useEfrCustomerDetails } from '@/features/identity/faceCheck/state'
import { useAddressFields } from '@/features/identity/onboarding/components/useAddressFields'
import { SourceOfFunds } from '@/features/identity/onboarding/taxDetailsHelpers'
import { useGetCountriesList } from '@/features/identity/shared/countryOfPlace'
import { EFROCRAPIErrorCodes } from '@/features/identity/shared/errorCodes'
import { inLatinLetters } from '@/features/identity/shared/fields'
import { ChildTaxDeclarationList } from '../components/ChildTaxDeclarationList'
import { repeatable, showError } from '../errors'
import { accountRequestOf, formatTaxDetailsRequest, nothingDeclared } from '../rules'
import {
  pimEtbChildOnBoardingContactInfo,
  pimEtbChildOnBoardingDeliveryDetails,
  pimEtbChildOnBoardingTaxDetails,
  useChildOnboardingInfo,
} from '../state'
import '@/features/identity/onboarding/texts'
import '../texts'

export function ChildContactInfoScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.etbChildOnboarding.contact')
  const { setChildInfoData } = useChildOnboardingInfo()
  const form = useForm(
    { mobileNumber: '', emailId: '', receiveOffers: false },
    {
      mobileNumber: (number) => !isValidMobileNo(number) && t('codes.oza.efrOnboarding.contactDetails.mobileError'),
      emailId: (email) => !isValidEmail(email) && t('codes.oza.efrOnboarding.contactDetails.emailError'),
    },
  )
  const { send, waiting } = useOrder(pimEtbChildOnBoardingContactInfo, {
    onLost: showError,
    onError: (error) =>
      error.errorCode === EFROCRAPIErrorCodes.E_JOURNEY_REGESTED_MOBILE_MISMATCH
        ? form.refuse('mobileNumber', text('mobileTaken'))
        : showError(error),
    onSuccess: ({ appRefId = '' }) => {
      setChildInfoData('appRefId', appRefId)
      setChildInfoData('receiveOffers', form.values.receiveOffers)
      navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_EID)
    },
  })
  const next = form.submit(({ mobileNumber, emailId }) => send({ mobileNumber, emailId }))
  return (
    <Page
      title={text('header')}
      progress={0.2}
      heading={text('title')}
      intro={text('intro')}
      action={{ label: t('codes.oza.pim.etbChildOnboarding.next'), onPress: next, loading: waiting }}
    >
      <MobileField label={text('mobile')} {...form.text('mobileNumber')} />
      <TextField
        label={text('email')}
        keyboardType="email-address"
        autoCapitalize="none"
        {...form.text('emailId')}
        onChangeText={(email) => form.set('emailId', email.trim())}
      />
      <CheckField label={text('receiveOffers')} {...form.choice('receiveOffers')} />
    </Page>
  )
}

export function ChildTaxDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.etbChildOnboarding.tax')
  const { eidOcrNationalityCode } = useChildOnboardingInfo()
  const { efrPlaceOfBirth } = useEfrCustomerDetails()
  const form = useForm(
    { declared: nothingDeclared, placeOfBirth: efrPlaceOfBirth, country: '', sourceOfFunds: SourceOfFunds.salary },
    { placeOfBirth: [rules.required(), inLatinLetters()] },
  )
  const found = useGetCountriesList(form.values.placeOfBirth)
  const countryOfBirth =
    form.values.country || (!found.showSelectCountry && found.list[0]?.code) || eidOcrNationalityCode
  const { send, waiting } = useOrder(pimEtbChildOnBoardingTaxDetails, {
    ...repeatable,
    onSuccess: () => navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_DELIVERY_ADDRESS),
  })
  const next = form.submit(({ declared, placeOfBirth, sourceOfFunds }) =>
    countryOfBirth
      ? send(formatTaxDetailsRequest({ ...declared, placeOfBirth: placeOfBirth.trim(), countryOfBirth, sourceOfFunds }))
      : form.refuse('country', t('kit.required')),
  )
  const sources = Object.entries(SourceOfFunds).map(([name, value]) => ({
    value,
    label: t(`codes.oza.efrOnboarding.taxDetails.sourceOfFundValues.${name}`),
  }))
  return (
    <Page
      title={text('header')}
      progress={0.5}
      heading={text('title')}
      intro={text('intro')}
      action={{ label: t('codes.oza.pim.etbChildOnboarding.next'), onPress: next, loading: waiting || found.loading }}
    >
      <ChildTaxDeclarationList value={form.values.declared} onChange={(declared) => form.set('declared', declared)} />
      <Section title={text('about')}>
        <TextField label={text('placeOfBirth')} maxLength={50} {...form.text('placeOfBirth')} />
        <CountryCodeField label={text('countryOfBirth')} {...form.choice('country')} value={countryOfBirth} />
        <SelectField label={text('sourceOfFunds')} options={sources} {...form.choice('sourceOfFunds')} />
      </Section>
    </Page>
  )
}

export function ChildDeliveryAddressScreen() {
  const { t } = useTranslation()
  const { eidOcrNameFront: name, receiveOffers, setChildInfoData } = useChildOnboardingInfo()
  const text = (key: KeyIn<'codes.oza.pim.etbChildOnboarding.delivery'>) =>
    t(`codes.oza.pim.etbChildOnboarding.delivery.${key}`, { name })
  const deviceId = useAppSelector((state) => state.device.info.deviceId ?? '')
  const address = useAddressFields()
  const consent = useForm(
    { agreed: false },
    { agreed: rules.required(t('codes.oza.efrOnboarding.deliveryDetails.acceptTerms')) },
  )
  const { send, waiting } = useOrder(pimEtbChildOnBoardingDeliveryDetails, {
    onError: showError,
    lost: { subHeading: text('lost') },
    onSuccess: (account) => {
      setChildInfoData('accountInfo', account)
      finishJourney(ROUTE_PIMCHILD_ETB_ONBOARDING_USERNAME)
    },
  })
  const open = address.form.submit((home) =>
    consent.submit(() => send(accountRequestOf(home, { name, deviceId, doNotCall: !receiveOffers })))(),
  )
  return (
    <Page
      title={text('header')}
      progress={0.7}
      heading={text('title')}
      intro={text('intro')}
      action={{ label: text('button'), onPress: open, loading: waiting }}
    >
      {address.fields}
      <ConsentLine {...consent.choice('agreed')} links={{ terms: { tncType: 'oza-account' } }} />
    </Page>
  )
}
