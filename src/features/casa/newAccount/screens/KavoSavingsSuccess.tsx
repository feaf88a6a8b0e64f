import '../../shared/texts'
import { resultOf } from '../resultOf'
import '../texts'

const KavoSavingsSuccess = resultOf('kavoSavingsAccount.success')

export default KavoSavingsSuccess
