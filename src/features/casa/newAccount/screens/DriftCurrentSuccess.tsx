import { accountOpenedScreen } from '../accountOpenedScreen'

const DriftCurrentSuccess = accountOpenedScreen('codes.casa.products.driftCurrentAccount.screen2')

export default DriftCurrentSuccess
