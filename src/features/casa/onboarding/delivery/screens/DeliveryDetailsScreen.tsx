import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page, RadioField, rules, Section, SelectField, TextField, useForm } from '@/core/components'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ChoicePageField } from '@/core/lists/ChoicePage'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_CASA_ONBOARDING_FIND_LANDMARK } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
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
import { getTncUrl } from '../../product/links'
import { useStep } from '../../useStep'
import { OpeningReviewSheet } from '../components/OpeningReviewSheet'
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
  const { productType, accountType } = record.selectedProductDetails
  const step = useStep('Communication', 'DeliveryDetails', {
    adjustEventName: 'ZDelivery_loaded',
    adjustVelmoraEventName: 'Step_19_Delivery_Details',
  })
  const [isConfirming, setIsConfirming] = useState(false)
  const { create, waiting } = useCasaCreateAccount(step, () => setIsConfirming(false))
  const hasCard = record.debitCardRequired !== false

  const address = useForm<Required<Address>>(
    {
      communicationAddress: '',
      communicationArea: {},
      communicationEmirate: '',
      deliveryAddressType: HOME,
      permanentAddress: '',
      permanentAddressLandmark: '',
      permanentAddressCity: '',
      permanentAddressCountry: nationalityOf(record.eidDetails),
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
    },
    { keeps: CUSTOMER },
  )
  const holder = fullNameOf(record.eidDetails)
  const card = useForm(
    { nameOnDebitCard: suggestCardName(holder) },
    { nameOnDebitCard: hasCard ? deliveryRule(t, DeliveryFieldType.DEBITCARD) : [] },
    { keeps: holder },
  )
  const consents = useForm(
    { emailIndemnity: false, udaFlag: false },
    { udaFlag: rules.required(t('codes.casa.onboarding.deliveryDetails.consentError')) },
    { keeps: false },
  )
  const { values } = address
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
      {...address.text(field)}
      onChangeText={(text) => {
        address.set(field, text)
        dispatch(setAddressDetailsField(field, text))
      }}
    />
  )
  const findLandmark = () =>
    navigation.navigate(ROUTE_CASA_ONBOARDING_FIND_LANDMARK, {
      title: t('codes.casa.onboarding.deliveryDetails.landmark'),
      onLandMarkSelected: (landmark) => {
        address.set('communicationArea', landmark)
        // An emirate that was chosen before any landmark is kept.
        const chosenFirst = values.communicationArea.description ? '' : values.communicationEmirate
        address.set('communicationEmirate', getEmirate(landmark.description) || chosenFirst)
      },
    })
  const next = () => {
    const { emailIndemnity, udaFlag } = consents.values
    step.logAnalyticEvents({ gaEventName: 'CASA_Comm_Delivery_Next' })
    dispatch(setAddressDetails(values))
    dispatch(setNameOnDebitCard(card.values.nameOnDebitCard))
    dispatch(setEmailIndemnityFlag(emailIndemnity))
    dispatch(setUdaFlag(udaFlag))
    const confirm = () => {
      step.logAnalyticEvents({
        gaEventName: 'CASA_Comm_Delivery_AccountPopUp',
        adjustEventName: 'ZDelivery_details_completed',
      })
      setIsConfirming(true)
    }
    address.submit(card.submit(consents.submit(confirm)))()
  }
  const { ref, error } = address.choice('communicationArea')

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
          {...address.choice('communicationEmirate')}
        />
        <RadioField<string>
          label={t('codes.casa.onboarding.deliveryDetails.deliverTo')}
          options={deliveryOptions}
          {...address.choice('deliveryAddressType')}
        />
      </Section>
      <Section title={t('codes.casa.onboarding.deliveryDetails.permanent')}>
        {typed('permanentAddress', 100)}
        {typed('permanentAddressLandmark', 60)}
        {typed('permanentAddressCity', 40)}
        <CountryCodeField
          label={t('codes.casa.onboarding.deliveryDetails.country')}
          {...address.choice('permanentAddressCountry')}
        />
      </Section>
      <Section title={t('codes.casa.onboarding.deliveryDetails.finally')}>
        {hasCard && (
          <TextField
            label={t('codes.casa.onboarding.deliveryDetails.nameOnDebitCard')}
            maxLength={NAME_ON_CARD_LENGTH}
            {...card.text('nameOnDebitCard')}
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
      <OpeningReviewSheet
        visible={isConfirming}
        address={values}
        nameOnCard={hasCard ? card.values.nameOnDebitCard : undefined}
        onDismiss={() => setIsConfirming(false)}
        onConfirm={() => create({ ...values, ...card.values, ...consents.values })}
        loading={waiting}
      />
    </Page>
  )
}
