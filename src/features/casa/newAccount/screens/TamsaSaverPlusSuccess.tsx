import { accountOpenedScreen } from '../accountOpenedScreen'

const TamsaSaverPlusSuccess = accountOpenedScreen('codes.casa.products.tamsaSaverPlusAccount.screen3')

export default TamsaSaverPlusSuccess
