import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const DriftCurrentSuccess = accountOpenedScreen('driftCurrentAccount.screen2')

export default DriftCurrentSuccess
