import { Confirmed } from '../components/Confirmed'
import type { Confirmation } from '../routes'

const InsuranceConfirmationScreen = ({ route }: { route: { params: Confirmation } }) => <Confirmed {...route.params} />

export default InsuranceConfirmationScreen
