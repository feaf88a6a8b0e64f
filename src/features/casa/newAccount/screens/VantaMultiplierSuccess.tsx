import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const VantaMultiplierSuccess = accountOpenedScreen('codes.casa.products.vantaMultiplierAccount.screen2')

export default VantaMultiplierSuccess
