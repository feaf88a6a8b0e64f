import { accountOpenedScreen } from '../accountOpenedScreen'

const SolenBounsSuccess = accountOpenedScreen('codes.casa.products.solenBounsAccount.screen2')

export default SolenBounsSuccess
