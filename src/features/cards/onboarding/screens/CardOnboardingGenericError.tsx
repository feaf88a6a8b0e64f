import { WriteToUs } from '../components/CardOnboardingMessageView'
import { Stopped } from '../components/outcomes'
import '../texts'

const CardOnboardingGenericError = () => (
  <Stopped name="genericError">
    <WriteToUs />
  </Stopped>
)

export default CardOnboardingGenericError
