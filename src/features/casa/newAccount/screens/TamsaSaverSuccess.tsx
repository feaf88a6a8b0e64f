import '../../shared/texts'
import { resultOf } from '../resultOf'
import '../texts'

const TamsaSaverSuccess = resultOf('tamsaSaverAccount.screen3')

export default TamsaSaverSuccess
