import { useDispatch } from 'react-redux'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_VEHICLE_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { MotorCustomerForm } from '../components/MotorCustomerForm'
import { type CustomerValues, setFormValues } from '../state'
import { useFrame } from '../useMotorJourney'

export default function MotorCustomerDetailsScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch()
  const next = (values: CustomerValues) => {
    dispatch(setFormValues(values))
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_VEHICLE_DETAILS)
  }
  return <MotorCustomerForm frame={useFrame(0.3)} countryLabel="licenceCountry" about={CUSTOMER} onNext={next} />
}
