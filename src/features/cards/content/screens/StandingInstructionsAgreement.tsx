import { TextPage } from '../components/TextPage'

const StandingInstructionsAgreement = () => (
  <TextPage texts="productCreditCard.cardOnboarding.standingInstructionsAgreement" />
)

export default StandingInstructionsAgreement
