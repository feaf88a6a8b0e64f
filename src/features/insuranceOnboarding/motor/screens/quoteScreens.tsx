import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { SelectField, useForm, YesNoField } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_INSURANCE_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_VEHICLE_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import type { TextsOf } from '@/core/i18n/textKeys'
import { CoverAmountSlider, isWithin } from '../../common/components/CoverAmountSlider'
import { CodeField } from '../../common/components/pieces'
import { type Frame, Step } from '../../common/components/Step'
import { filled } from '../../common/fieldRules'
import { numberFormat } from '../../common/formats'
import {
  type Code,
  modelYear,
  motorMasterPlaceOfRegistration,
  motorMortgageBanks,
  yearsOfExp,
} from '../../common/state'
import { tellAsFailed } from '../../common/tellAsFailed'
import { termOf, useWords } from '../../common/useWords'
import { MotorCustomerForm } from '../components/MotorCustomerForm'
import { MotorPlans } from '../components/MotorPlans'
import {
  buildMotorQuoteRequest,
  type CoverAnswers,
  isVehicleFieldDisabled,
  purchaseType,
  vehicleFields,
} from '../quoting'
import {
  type CustomerValues,
  motorCarCategory,
  motorGetQuote,
  motorManufacturer,
  motorModel,
  motorSpecification,
  NO_INSTANT_QUOTE,
  type SelectedPlan,
  setFormValues,
  setSelectPlan,
  type VehicleValues,
} from '../state'
import { awaitPrice, useMotorJourney, useQuotedFrame } from '../useMotorJourney'
import '../texts'

function useFrame(progress: number): Frame {
  const w = useWords()
  return { title: w('motor_insurance_heading'), progress }
}

export function MotorCustomerDetailsScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch()
  const next = (values: CustomerValues) => {
    dispatch(setFormValues(values))
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_VEHICLE_DETAILS)
  }
  return <MotorCustomerForm frame={useFrame(0.3)} countryLabel="licenceCountry" onNext={next} />
}

const optionsType = (w: TextsOf<'codes.insuranceOnboarding.vehicleDetails.motorInsurance'>) => [
  { value: purchaseType.RENEW, label: w('renew') },
  { value: purchaseType.NEW_CAR, label: w('new_car') },
  { value: purchaseType.PRE_OWNED_FROM_DEALER, label: w('pre-owned') },
]

export function MotorVehicleDetailsScreen({ navigation }: ScreenProps) {
  const w = useWords('vehicleDetails.motorInsurance')
  const dispatch = useDispatch()
  const { addEventParam } = useJourneyAnalytics()
  const [values, setValues] = useState<VehicleValues>({})
  const { make, model, spec } = values
  const lists = {
    drivingExp: useRead(yearsOfExp),
    year: useRead(modelYear),
    regPlace: useRead(motorMasterPlaceOfRegistration),
    make: useRead(motorManufacturer),
    model: useRead(motorModel, make?.id, { skip: !make }),
    spec: useRead(motorSpecification, model?.id, { skip: !model }),
    vehicleCategory: useRead(motorCarCategory, spec?.id, { skip: !spec }),
  }

  const choose = (field: keyof VehicleValues, code: Code) => {
    // A model belongs to its make, and so on down.
    const dependants = ['make', 'model', 'spec'].includes(field)
      ? vehicleFields.slice(vehicleFields.indexOf(field) + 1)
      : []
    setValues({ ...values, ...Object.fromEntries(dependants.map((name) => [name, undefined])), [field]: code })
  }
  const next = () => {
    addEventParam('CarMakeModel', `${make?.description} ${model?.description}`)
    dispatch(setFormValues(values))
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_INSURANCE_DETAILS)
  }

  return (
    <Step frame={useFrame(0.4)} heading={w('heading')} onNext={next} disabled={!values.vehicleCategory}>
      <SelectField
        label={w('type')}
        options={optionsType(w)}
        value={values.type?.id}
        onChange={(id) => choose('type', { id, description: id })}
      />
      {(Object.keys(lists) as (keyof typeof lists)[]).map((field) => (
        <CodeField<Code>
          key={field}
          label={w(field)}
          list={lists[field]}
          value={values[field]}
          disabled={isVehicleFieldDisabled(field, values)}
          onChange={(code) => choose(field, code)}
        />
      ))}
    </Step>
  )
}

const questions = ['isGcc', 'isModified', 'isInsured', 'isThirdParty', 'isMortgaged'] as const

export function MotorInsuranceDetailsScreen({ navigation }: ScreenProps) {
  const w = useWords('vehicleDetails.motorInsurance')
  const { addEventParam } = useJourneyAnalytics()
  const { values } = useMotorJourney()
  const { minValue: minVal, maxValue: maxVal } = values.vehicleCategory ?? {}
  const form = useForm<CoverAnswers>(
    {
      sumInsured: minVal && maxVal ? Math.round((minVal + maxVal) / 2) : 0,
      isGcc: true,
      isModified: false,
      isInsured: true,
      isThirdParty: false,
      isMortgaged: false,
      bank: undefined,
    },
    { bank: (bank, { isMortgaged }) => isMortgaged && filled(bank, undefined) },
  )
  const { sumInsured, isMortgaged } = form.values
  const banks = useRead(motorMortgageBanks, undefined, { skip: !isMortgaged })
  const next = form.submit((answers) => {
    addEventParam('CarValue', sumInsured)
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION, { answers })
  })

  return (
    <Step
      frame={useFrame(0.45)}
      heading={w('coverHeading')}
      onNext={next}
      disabled={!isWithin(sumInsured, { minVal, maxVal })}
    >
      <CoverAmountSlider
        label={w('sumInsured')}
        minVal={minVal}
        maxVal={maxVal}
        stepValue={500}
        value={sumInsured}
        setValue={(value) => form.set('sumInsured', value)}
      />
      {questions.map((name) => (
        <YesNoField key={name} label={w(name)} value={form.values[name]} onChange={(yes) => form.set(name, yes)} />
      ))}
      {isMortgaged && <CodeField label={w('bank')} list={banks} {...form.choice('bank')} />}
    </Step>
  )
}

/** What the insurer is about to be told. */
export function MotorDetailsConfirmationScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION>) {
  const { t } = useTranslation()
  const w = useWords('vehicleDetails.motorInsurance')
  const { values } = useMotorJourney()
  const { answers } = route.params
  const request = buildMotorQuoteRequest(values, answers)
  const { send, waiting } = useOrder(motorGetQuote, {
    onSuccess: (quote) =>
      quote.plans?.length
        ? navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION, { quote: { ...request, ...quote } })
        : awaitPrice(),
    onError: ({ errorCode }, { tell }) => (errorCode === NO_INSTANT_QUOTE ? awaitPrice() : tell()),
    onLost: tellAsFailed,
  })
  const { make, model, spec, year, regPlace, drivingExp } = values
  return (
    <Step
      frame={useFrame(0.48)}
      heading={w('confirmHeading')}
      intro={w('confirmText')}
      label={w('getQuote')}
      onNext={() => send(request)}
      loading={waiting}
    >
      <ReviewList
        rows={[
          { label: w('holder'), value: values.fullName, note: request.dateOfBirth },
          {
            label: w('car'),
            value: [make, model, spec].map((code) => code?.description).join(' '),
            note: year?.description,
          },
          { label: w('value'), value: numberFormat(answers.sumInsured) },
          { label: w('regPlace'), value: termOf(regPlace?.description) },
          { label: w('drivingExp'), value: termOf(drivingExp?.description) },
          ...questions.map((name) => ({ label: w(name), value: t(answers[name] ? 'global.yes' : 'global.no') })),
          answers.isMortgaged && { label: w('bank'), value: answers.bank?.description },
        ]}
      />
    </Step>
  )
}

export function MotorQuotationScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION>) {
  const dispatch = useDispatch()
  const { quote } = route.params
  const next = (choice: SelectedPlan) => {
    dispatch(setSelectPlan(choice))
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID)
  }
  return <MotorPlans frame={useQuotedFrame(0.5, quote.quoteId)} quote={quote} onChosen={next} />
}
