import { useTranslation } from 'react-i18next'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import type { EfrJourneyTypes } from '@/core/analytics/onboardingTypes'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { Page, rules, Section, TextField, useForm } from '@/core/components'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { CUSTOMER } from '@/core/navigation/answers'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_NAME } from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import { CountryCodeField } from '@/features/applicant/fields'
import { useEfrCustomerDetails } from '../../faceCheck/state'
import { suggestedCountry, useGetCountriesList } from '../../shared/countryOfPlace'
import { inLatinLetters } from '../../shared/fields'
import { EFROCRAPIErrorCodes } from '../../shared/errorCodes'
import { repeatable } from '../../shared/handleEFRError'
import { useAddressFields } from '../components/useAddressFields'
import { erfOnBoardingDeliveryDetails, useOnboardingCustomerInfo } from '../state'

export default function OnboardingDeliveryDetailsScreen() {
  const { t } = useTranslation()
  const analytics = useEfrAnalytics()
  const { selectedProdCode, eidOcrNationalityCode, isTadbeer } = useOnboardingCustomerInfo()
  const { isGCC } = useEfrCustomerDetails()
  const address = useAddressFields(CUSTOMER)
  const form = useForm(
    { homeTown: '', country: '' },
    { homeTown: isGCC ? [] : [rules.required(), inLatinLetters()] },
    { keeps: CUSTOMER },
  )
  const terms = useForm(
    { udaFlag: false },
    { udaFlag: rules.required(t('codes.oza.efrOnboarding.deliveryDetails.acceptTerms')) },
    { keeps: false },
  )
  const found = useGetCountriesList(form.values.homeTown)
  const country = form.values.country || suggestedCountry(found.list, eidOcrNationalityCode)

  const createLogin = () => finishJourney(ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_NAME)
  const { send, waiting } = useOrder(erfOnBoardingDeliveryDetails, {
    // This application has opened the account already, and only the login is missing.
    onError: (error) =>
      error.errorCode === EFROCRAPIErrorCodes.E_JOURNEY_ACCOUNT_ALREADY_EXIST
        ? createLogin()
        : repeatable.onError(error),
    // An application opens only one account, so sending the order again is safe and returns its outcome.
    lost: {
      heading: t('codes.oza.efrOnboarding.deliveryDetails.lost.heading'),
      subHeading: t('codes.oza.efrOnboarding.deliveryDetails.lost.message'),
      btnText: t('common.back'),
      closing: false,
      navTo: undefined,
    },
    onSuccess: ({ efrJourneyFlow, designationCategory = '' }) => {
      analytics.fireAccountOpenAdjustEvents(isTadbeer, selectedProdCode, designationCategory)
      analytics.fireEfrJourneyTypeEvents(efrJourneyFlow as EfrJourneyTypes)
      analytics.fireEcommerceEvent()
      createLogin()
    },
  })
  const open = address.form.submit(
    form.submit(
      terms.submit(({ udaFlag }) => {
        if (!isGCC && !country) return form.refuse('country', t('kit.required'))
        const deliveryAddress = address.form.values
        analytics.setEfrEventParams([{ key: ExtraEventParams.EMIRATE, value: deliveryAddress.emirate }])
        const permanentAddress = isGCC ? undefined : { city: form.values.homeTown, country }
        send({ deliveryAddress, permanentAddress, udaFlag })
      }),
    ),
  )
  return (
    <Page
      title={t('codes.oza.efrOnboarding.deliveryDetails.header')}
      progress={0.75}
      heading={t('codes.oza.efrOnboarding.deliveryDetails.heading')}
      intro={t('codes.oza.efrOnboarding.deliveryDetails.intro')}
      action={{
        label: t('codes.oza.efrOnboarding.deliveryDetails.open'),
        onPress: open,
        loading: waiting || (found.loading && !form.values.country),
      }}
    >
      {address.fields}
      {!isGCC && (
        <Section title={t('codes.oza.efrOnboarding.deliveryDetails.permanentAddress')}>
          <TextField
            label={t('codes.oza.efrOnboarding.deliveryDetails.homeTown')}
            maxLength={50}
            {...form.text('homeTown')}
          />
          <CountryCodeField
            label={t('codes.oza.efrOnboarding.deliveryDetails.permanent_address_country')}
            {...form.choice('country')}
            value={country}
          />
        </Section>
      )}
      <ConsentLine {...terms.choice('udaFlag')} links={{ terms: { tncType: 'oza-account' } }} />
    </Page>
  )
}
