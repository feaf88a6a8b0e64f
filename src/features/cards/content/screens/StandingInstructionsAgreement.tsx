import { TextPage } from '../components/TextPage'

const StandingInstructionsAgreement = () => <TextPage name="standingInstructionsAgreement" />

export default StandingInstructionsAgreement
