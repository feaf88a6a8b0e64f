import '../../shared/texts'
import { resultOf } from '../resultOf'
import '../texts'

const BasicSavingsSuccess = resultOf('basicSavingsAccount.screen3', { ibanPrefix: 'IBAN | ' })

export default BasicSavingsSuccess
