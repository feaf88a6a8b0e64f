import { accountOpenedScreen } from '../accountOpenedScreen'

const BrioSaverSuccessScreen = accountOpenedScreen('codes.casa.products.brioSaverAccount.success', {
  accountName: 'brioSaver',
  info: 'info',
  showsBalance: true,
})

export default BrioSaverSuccessScreen
