import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page, RadioField, rules, Section, SelectField, Sheet, TextField, useForm } from '@/core/components'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewList } from '@/core/journey/ReviewList'
import { ChoicePageField } from '@/core/lists/ChoicePage'
import { ROUTE_CASA_ONBOARDING_FIND_LANDMARK } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getCountryName } from '@/core/utils/countries'
import { CountryCodeField } from '@/features/applicant/fields'
import { DELIVERY_ADDRESS_TYPES } from '../../../shared/casaConstants'
import {
  type Address,
  customerMoreInfoSelector,
  setAddressDetails,
  setAddressDetailsField,
  setEmailIndemnityFlag,
  setNameOnDebitCard,
  setUdaFlag,
} from '../../customerRecord'
import { fullNameOf, nationalityOf } from '../../identity/casaOcrUtils'
import { getAccountCreatedLabel, getTncUrl } from '../../product/links'
import { getBranchTitle } from '../../tax/taxDetails'
import { useStep } from '../../useStep'
import { landmarkText } from '../createAccountBody'
import {
  DeliveryFieldType,
  deliveryRule,
  emiratesValues,
  getEmirate,
  NAME_ON_CARD_LENGTH,
  suggestCardName,
} from '../deliveryRules'
import { useCasaCreateAccount } from '../useCasaCreateAccount'

const { HOME, EMPLOYER } = DELIVERY_ADDRESS_TYPES
type TypedField = 'communicationAddress' | 'permanentAddress' | 'permanentAddressLandmark' | 'permanentAddressCity'

export default function DeliveryDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const record = useAppSelector(customerMoreInfoSelector)
  const { productLabel, productType, accountType } = record.selectedProductDetails
  const step = useStep('Communication', 'DeliveryDetails', {
    adjustEventName: 'ZDelivery_loaded',
    adjustVelmoraEventName: 'Step_19_Delivery_Details',
  })
  const [isConfirming, setIsConfirming] = useState(false)
  const { create, waiting } = useCasaCreateAccount(step, () => setIsConfirming(false))
  const hasCard = record.debitCardRequired !== false

  const form = useForm<Required<Address> & { nameOnDebitCard: string }>(
    {
      communicationAddress: record.communicationAddress ?? '',
      communicationArea: record.communicationArea ?? {},
      communicationEmirate: record.communicationEmirate ?? '',
      deliveryAddressType: record.deliveryAddressType ?? HOME,
      permanentAddress: record.permanentAddress ?? '',
      permanentAddressLandmark: record.permanentAddressLandmark ?? '',
      permanentAddressCity: record.permanentAddressCity ?? '',
      permanentAddressCountry: record.permanentAddressCountry ?? nationalityOf(record.eidDetails),
      nameOnDebitCard: record.nameOnDebitCard || suggestCardName(fullNameOf(record.eidDetails)),
    },
    {
      communicationAddress: deliveryRule(t, DeliveryFieldType.ADDRESS),
      communicationArea: ({ description }) =>
        !landmarkText(description) &&
        t(description ? 'codes.casa.onboarding.deliveryDetails.addressRegExError' : 'kit.required'),
      communicationEmirate: rules.required(),
      permanentAddress: deliveryRule(t, DeliveryFieldType.PERMEANENT_ADDRESS),
      permanentAddressLandmark: deliveryRule(t, DeliveryFieldType.PERMEANENT_LANDMARK),
      permanentAddressCity: deliveryRule(t, DeliveryFieldType.PERMEANENT_CITY),
      permanentAddressCountry: rules.required(),
      nameOnDebitCard: hasCard ? deliveryRule(t, DeliveryFieldType.DEBITCARD) : [],
    },
    { keeps: record.eidDetails.identity_number },
  )
  const consents = useForm(
    { emailIndemnity: false, udaFlag: false },
    { udaFlag: rules.required(t('codes.casa.onboarding.deliveryDetails.consentError')) },
  )
  const { values } = form
  const emirates = emiratesValues.map(({ key, title }) => ({
    value: title,
    label: t(`codes.casa.onboarding.emirates.${key}`),
  }))
  const deliveryOptions = [
    { value: EMPLOYER, label: t('codes.casa.onboarding.deliveryDetails.options.work') },
    { value: HOME, label: t('codes.casa.onboarding.deliveryDetails.options.home') },
  ]

  const typed = (field: TypedField, maxLength: number) => (
    <TextField
      label={t(`codes.casa.onboarding.deliveryDetails.${field}`)}
      maxLength={maxLength}
      {...form.text(field)}
      onChangeText={(text) => {
        form.set(field, text)
        dispatch(setAddressDetailsField(field, text))
      }}
    />
  )
  const findLandmark = () =>
    navigation.navigate(ROUTE_CASA_ONBOARDING_FIND_LANDMARK, {
      title: t('codes.casa.onboarding.deliveryDetails.landmark'),
      onLandMarkSelected: (landmark) => {
        form.set('communicationArea', landmark)
        form.set('communicationEmirate', getEmirate(landmark.description) || values.communicationEmirate)
      },
    })
  const next = () => {
    const { nameOnDebitCard, ...address } = values
    const { emailIndemnity, udaFlag } = consents.values
    step.logAnalyticEvents({ gaEventName: 'CASA_Comm_Delivery_Next' })
    dispatch(setAddressDetails(address))
    dispatch(setNameOnDebitCard(nameOnDebitCard))
    dispatch(setEmailIndemnityFlag(emailIndemnity))
    dispatch(setUdaFlag(udaFlag))
    form.submit(
      consents.submit(() => {
        step.logAnalyticEvents({
          gaEventName: 'CASA_Comm_Delivery_AccountPopUp',
          adjustEventName: 'ZDelivery_details_completed',
        })
        setIsConfirming(true)
      }),
    )()
  }

  // An address in Latin letters keeps its order on an Arabic page.
  const lines = (...parts: (string | undefined)[]) => `\u2066${parts.filter(Boolean).join(', ')}\u2069`
  const review = [
    { label: t('codes.casa.onboarding.deliveryDetails.account'), value: getAccountCreatedLabel(t, productLabel) },
    { label: t('codes.casa.onboarding.eid.name'), value: fullNameOf(record.eidDetails) },
    {
      label: t('codes.casa.onboarding.fatcsTaxCrsInfo.PREFERRED_BRANCH'),
      value: getBranchTitle(record.branch.sourceBranchId),
    },
    {
      label: t('codes.casa.onboarding.deliveryDetails.inUae'),
      value: lines(values.communicationAddress, landmarkText(values.communicationArea.description)),
    },
    {
      label: t('codes.casa.onboarding.deliveryDetails.emirate'),
      value: emirates.find(({ value }) => value === values.communicationEmirate)?.label,
    },
    {
      label: t('codes.casa.onboarding.deliveryDetails.permanent'),
      value: lines(
        values.permanentAddress,
        values.permanentAddressLandmark,
        values.permanentAddressCity,
        getCountryName(values.permanentAddressCountry),
      ),
    },
    { label: t('codes.casa.onboarding.deliveryDetails.nameOnDebitCard'), value: hasCard ? values.nameOnDebitCard : '' },
  ]
  const { ref, error } = form.choice('communicationArea')

  return (
    <Page
      title={t('codes.casa.onboarding.deliveryDetails.heading')}
      progress={0.7}
      action={{ label: t('codes.casa.onboarding.nextButtonLabel'), onPress: next }}
    >
      <Section title={t('codes.casa.onboarding.deliveryDetails.inUae')}>
        {typed('communicationAddress', 100)}
        <ChoicePageField
          ref={ref}
          error={error}
          label={t('codes.casa.onboarding.deliveryDetails.landmark')}
          value={values.communicationArea.description}
          onPress={findLandmark}
        />
        <SelectField
          label={t('codes.casa.onboarding.deliveryDetails.emirate')}
          options={emirates}
          {...form.choice('communicationEmirate')}
        />
        <RadioField<string>
          label={t('codes.casa.onboarding.deliveryDetails.deliverTo')}
          options={deliveryOptions}
          {...form.choice('deliveryAddressType')}
        />
      </Section>
      <Section title={t('codes.casa.onboarding.deliveryDetails.permanent')}>
        {typed('permanentAddress', 100)}
        {typed('permanentAddressLandmark', 60)}
        {typed('permanentAddressCity', 40)}
        <CountryCodeField
          label={t('codes.casa.onboarding.deliveryDetails.country')}
          {...form.choice('permanentAddressCountry')}
        />
      </Section>
      <Section title={t('codes.casa.onboarding.deliveryDetails.finally')}>
        {hasCard && (
          <TextField
            label={t('codes.casa.onboarding.deliveryDetails.nameOnDebitCard')}
            maxLength={NAME_ON_CARD_LENGTH}
            {...form.text('nameOnDebitCard')}
          />
        )}
        <ConsentLine
          text={t('codes.casa.onboarding.deliveryDetails.emailIndemnity')}
          {...consents.choice('emailIndemnity')}
        />
        <ConsentLine
          text={t('codes.casa.onboarding.deliveryDetails.consent')}
          links={{ terms: getTncUrl(productType, accountType) }}
          {...consents.choice('udaFlag')}
        />
      </Section>
      <Sheet
        visible={isConfirming}
        onDismiss={() => setIsConfirming(false)}
        title={t('codes.casa.onboarding.deliveryDetails.confirmTitle')}
        secondary={{ label: t('common.edit'), onPress: () => setIsConfirming(false) }}
        action={{
          label: t('codes.casa.onboarding.deliveryDetails.confirm'),
          onPress: () => create({ ...values, ...consents.values }),
          loading: waiting,
        }}
      >
        <ReviewList rows={review} />
      </Sheet>
    </Page>
  )
}
