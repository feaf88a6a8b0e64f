import '../../shared/texts'
import { resultOf } from '../resultOf'
import '../texts'

const DriftCurrentSuccess = resultOf('driftCurrentAccount.screen2')

export default DriftCurrentSuccess
