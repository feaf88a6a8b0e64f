import { useDispatch } from 'react-redux'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { SelectField } from '@/core/components'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_INSURANCE_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { CodeField } from '../../shared/components/pieces'
import { Step } from '../../shared/components/Step'
import { type Code, modelYear, motorMasterPlaceOfRegistration, yearsOfExp } from '../../shared/state'
import { isVehicleFieldDisabled, purchaseType, vehicleFields } from '../quoting'
import {
  motorCarCategory,
  motorManufacturer,
  motorModel,
  motorSpecification,
  setFormValues,
  type VehicleValues,
} from '../state'
import { useFrame, useMotorJourney } from '../useMotorJourney'

const optionsType = (w: TextsOf<'codes.insuranceOnboarding.vehicleDetails.motorInsurance'>) => [
  { value: purchaseType.RENEW, label: w('renew') },
  { value: purchaseType.NEW_CAR, label: w('new_car') },
  { value: purchaseType.PRE_OWNED_FROM_DEALER, label: w('pre-owned') },
]

export default function MotorVehicleDetailsScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.vehicleDetails.motorInsurance')
  const dispatch = useDispatch()
  const { addEventParam } = useJourneyAnalytics()
  const [car, setCar] = useKept<VehicleValues>(CUSTOMER, 'car', {})
  const [drivingExp, setDrivingExp] = useKept<Code>(useMotorJourney().driver, 'drivingExp')
  const values = { ...car, drivingExp }
  const { make, model, spec } = car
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
    if (field === 'drivingExp') return setDrivingExp(code)
    // Another make has other models, and so on, so the fields after this one are cleared.
    const dependants = ['make', 'model', 'spec'].includes(field)
      ? vehicleFields.slice(vehicleFields.indexOf(field) + 1)
      : []
    setCar({ ...car, ...Object.fromEntries(dependants.map((name) => [name, undefined])), [field]: code })
  }
  const next = () => {
    addEventParam('CarMakeModel', `${make?.description} ${model?.description}`)
    dispatch(setFormValues(values))
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_INSURANCE_DETAILS)
  }

  return (
    <Step
      frame={useFrame(0.4)}
      heading={w('heading')}
      onNext={next}
      disabled={vehicleFields.some((field) => !values[field])}
    >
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
