import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const KavoSavingsSuccess = accountOpenedScreen('kavoSavingsAccount.success')

export default KavoSavingsSuccess
