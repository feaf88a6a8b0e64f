import '../../shared/texts'
import { resultOf } from '../resultOf'
import '../texts'

const VantaMultiplierSuccess = resultOf('vantaMultiplierAccount.screen2')

export default VantaMultiplierSuccess
