import '../../shared/texts'
import { accountOpenedScreen } from '../accountOpenedScreen'
import '../texts'

const BrioSaverSuccessScreen = accountOpenedScreen('codes.casa.products.brioSaverAccount.success', {
  accountName: 'brioSaver',
  info: 'info',
  showsBalance: true,
})

export default BrioSaverSuccessScreen
