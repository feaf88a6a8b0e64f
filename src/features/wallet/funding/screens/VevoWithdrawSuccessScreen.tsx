import { ResultProps, SuccessPage } from '../components/AmountPage'

const VevoWithdrawSuccessScreen = ({ route }: ResultProps) => <SuccessPage kind="withdraw" {...route.params} />

export default VevoWithdrawSuccessScreen
