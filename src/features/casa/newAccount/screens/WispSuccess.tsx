import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const WispSuccess = accountOpenedScreen('codes.casa.products.wispSaverAccount.screen6')

export default WispSuccess
