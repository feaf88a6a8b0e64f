import { AmountPage } from '../components/AmountPage'

const VevoWithdrawAmountScreen = () => <AmountPage kind="withdraw" />

export default VevoWithdrawAmountScreen
