import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const TamsaSaverPlusSuccess = accountOpenedScreen('tamsaSaverPlusAccount.screen3')

export default TamsaSaverPlusSuccess
