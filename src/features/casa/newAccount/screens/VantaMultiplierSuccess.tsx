import { accountOpenedScreen } from '../accountOpenedScreen'

const VantaMultiplierSuccess = accountOpenedScreen('codes.casa.products.vantaMultiplierAccount.screen2')

export default VantaMultiplierSuccess
