import { CRITICAL_ILLNESS_INSURANCE_KEY } from '../../shared/constants'
import { LifeLanding } from '../components/LifeLanding'

const CriticalIllnessLandingScreen = () => <LifeLanding productKey={CRITICAL_ILLNESS_INSURANCE_KEY} />

export default CriticalIllnessLandingScreen
