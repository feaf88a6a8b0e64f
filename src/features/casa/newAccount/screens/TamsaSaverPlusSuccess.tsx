import '../../shared/texts'
import { resultOf } from '../resultOf'
import '../texts'

const TamsaSaverPlusSuccess = resultOf('tamsaSaverPlusAccount.screen3')

export default TamsaSaverPlusSuccess
