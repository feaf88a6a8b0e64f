import '../../shared/texts'
import { resultOf } from '../resultOf'
import '../texts'

const SolenBounsSuccess = resultOf('solenBounsAccount.screen2')

export default SolenBounsSuccess
