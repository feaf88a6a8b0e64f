import { TextPage } from '../components/TextPage'
import '../texts'

const StandingInstructionsAgreement = () => <TextPage name="standingInstructionsAgreement" />

export default StandingInstructionsAgreement
