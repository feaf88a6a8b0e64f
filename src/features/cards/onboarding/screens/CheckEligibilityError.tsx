import { Stopped } from '../components/outcomes'

const CheckEligibilityError = () => <Stopped contact name="checkEligibilityError" />

export default CheckEligibilityError
