import '../../shared/texts'
import { resultOf } from '../resultOf'
import '../texts'

const WispSuccess = resultOf('wispSaverAccount.screen6')

export default WispSuccess
