import { useDispatch } from 'react-redux'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CUS_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { clearAllJourneyData } from '../../shared/state'
import { MotorLandingLayout } from '../components/MotorLandingLayout'
import MotorQuoteLandingScreen from './MotorQuoteLandingScreen'

type Props = ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN>

export default function MotorLandingScreen({ navigation, route }: Props) {
  const w = useTexts('codes.insuranceOnboarding.quote.motorInsurance')
  const dispatch = useDispatch()
  const start = () => {
    dispatch(clearAllJourneyData())
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_CUS_DETAILS)
  }
  if (!route.params.hasAgreed) return <MotorQuoteLandingScreen navigation={navigation} />
  return (
    <MotorLandingLayout
      description={w('description')}
      stepsTitle={w('threeSimpleSteps')}
      progressSteps={[1, 2, 3].map((step) => ({ heading: w(`step${step}Heading`), description: w(`step${step}`) }))}
      documentsList={[w('doc1'), w('doc2'), w('doc3')]}
      handleProceed={start}
    />
  )
}
