import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const TamsaSaverPlusSuccess = accountOpenedScreen('codes.casa.products.tamsaSaverPlusAccount.screen3')

export default TamsaSaverPlusSuccess
