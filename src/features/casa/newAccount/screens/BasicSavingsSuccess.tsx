import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const BasicSavingsSuccess = accountOpenedScreen('codes.casa.products.basicSavingsAccount.screen3', {
  ibanPrefix: 'IBAN | ',
})

export default BasicSavingsSuccess
