import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const TamsaSaverSuccess = accountOpenedScreen('codes.casa.products.tamsaSaverAccount.screen3')

export default TamsaSaverSuccess
