import { accountOpenedScreen } from '../accountOpenedScreen'

const BasicSavingsSuccess = accountOpenedScreen('codes.casa.products.basicSavingsAccount.screen3', {
  ibanPrefix: 'IBAN | ',
})

export default BasicSavingsSuccess
