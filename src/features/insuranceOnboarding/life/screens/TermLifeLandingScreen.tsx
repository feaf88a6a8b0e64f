import { TERM_LIFE_INSURANCE_KEY } from '../../shared/constants'
import { LifeLanding } from '../components/LifeLanding'

const TermLifeLandingScreen = () => <LifeLanding productKey={TERM_LIFE_INSURANCE_KEY} />

export default TermLifeLandingScreen
