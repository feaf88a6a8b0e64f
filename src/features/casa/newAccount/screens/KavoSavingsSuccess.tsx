import { accountOpenedScreen } from '../accountOpenedScreen'

const KavoSavingsSuccess = accountOpenedScreen('codes.casa.products.kavoSavingsAccount.success')

export default KavoSavingsSuccess
