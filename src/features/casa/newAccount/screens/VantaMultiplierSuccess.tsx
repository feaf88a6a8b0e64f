import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const VantaMultiplierSuccess = accountOpenedScreen('vantaMultiplierAccount.screen2')

export default VantaMultiplierSuccess
