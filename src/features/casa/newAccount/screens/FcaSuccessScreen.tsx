import '../../shared/texts'
import { resultOf } from '../resultOf'
import '../texts'

const FcaSuccessScreen = resultOf('foreignCurrencyAccount', {
  message: 'successMessage',
  accountName: 'foreignCurrncyAccount',
  showsBalance: true,
})

export default FcaSuccessScreen
