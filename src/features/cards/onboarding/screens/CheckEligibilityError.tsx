import { Stopped } from '../components/outcomes'
import '../texts'

const CheckEligibilityError = () => <Stopped contact name="checkEligibilityError" />

export default CheckEligibilityError
