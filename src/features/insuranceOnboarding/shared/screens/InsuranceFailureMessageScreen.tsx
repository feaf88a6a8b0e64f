import { Referral, Referred } from '../components/Referred'

const InsuranceFailureMessageScreen = ({ route }: { route: { params: Referral } }) => <Referred {...route.params} />

export default InsuranceFailureMessageScreen
