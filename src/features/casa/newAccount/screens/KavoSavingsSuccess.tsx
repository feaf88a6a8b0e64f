import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const KavoSavingsSuccess = accountOpenedScreen('codes.casa.products.kavoSavingsAccount.success')

export default KavoSavingsSuccess
