import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const WispSuccess = accountOpenedScreen('wispSaverAccount.screen6')

export default WispSuccess
