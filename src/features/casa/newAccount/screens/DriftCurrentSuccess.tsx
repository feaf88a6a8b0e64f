import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const DriftCurrentSuccess = accountOpenedScreen('codes.casa.products.driftCurrentAccount.screen2')

export default DriftCurrentSuccess
