import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const SolenBounsSuccess = accountOpenedScreen('codes.casa.products.solenBounsAccount.screen2')

export default SolenBounsSuccess
