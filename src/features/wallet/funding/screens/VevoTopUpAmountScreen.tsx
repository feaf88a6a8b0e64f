import { AmountPage } from '../components/AmountPage'

const VevoTopUpAmountScreen = () => <AmountPage kind="topUp" />

export default VevoTopUpAmountScreen
