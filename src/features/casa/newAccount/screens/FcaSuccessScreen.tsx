import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const FcaSuccessScreen = accountOpenedScreen('codes.casa.products.foreignCurrencyAccount', {
  message: 'successMessage',
  accountName: 'foreignCurrncyAccount',
  showsBalance: true,
})

export default FcaSuccessScreen
