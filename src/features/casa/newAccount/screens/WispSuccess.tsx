import { accountOpenedScreen } from '../accountOpenedScreen'

const WispSuccess = accountOpenedScreen('codes.casa.products.wispSaverAccount.screen6')

export default WispSuccess
