import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const TamsaSaverSuccess = accountOpenedScreen('tamsaSaverAccount.screen3')

export default TamsaSaverSuccess
