import { accountOpenedScreen } from '../accountOpenedScreen'

const TamsaSaverSuccess = accountOpenedScreen('codes.casa.products.tamsaSaverAccount.screen3')

export default TamsaSaverSuccess
