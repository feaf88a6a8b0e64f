import { ResultProps, SuccessPage } from '../components/AmountPage'

const VevoTopUpSuccessScreen = ({ route }: ResultProps) => <SuccessPage kind="topUp" {...route.params} />

export default VevoTopUpSuccessScreen
