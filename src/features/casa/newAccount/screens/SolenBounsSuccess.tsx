import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const SolenBounsSuccess = accountOpenedScreen('solenBounsAccount.screen2')

export default SolenBounsSuccess
