import '../../shared/texts'
import { resultOf } from '../resultOf'
import '../texts'

const BrioSaverSuccessScreen = resultOf('brioSaverAccount.success', {
  accountName: 'brioSaver',
  info: 'info',
  showsBalance: true,
})

export default BrioSaverSuccessScreen
