import { WriteToUs } from '../components/CardOnboardingMessageView'
import { Stopped } from '../components/outcomes'

const CardOnboardingGenericError = () => (
  <Stopped name="genericError">
    <WriteToUs />
  </Stopped>
)

export default CardOnboardingGenericError
