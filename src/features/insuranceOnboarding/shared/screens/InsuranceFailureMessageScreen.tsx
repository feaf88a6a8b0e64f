import { Referral, Referred } from '../components/Referred'
import '../texts'

const InsuranceFailureMessageScreen = ({ route }: { route: { params: Referral } }) => <Referred {...route.params} />

export default InsuranceFailureMessageScreen
