import { accountOpenedScreen } from '../accountOpenedScreen'

const FcaSuccessScreen = accountOpenedScreen('codes.casa.products.foreignCurrencyAccount', {
  message: 'successMessage',
  accountName: 'foreignCurrncyAccount',
  showsBalance: true,
})

export default FcaSuccessScreen
