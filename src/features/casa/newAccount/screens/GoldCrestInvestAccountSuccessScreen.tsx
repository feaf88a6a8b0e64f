import { accountOpenedScreen } from '../accountOpenedScreen'

const GoldCrestInvestAccountSuccessScreen = accountOpenedScreen('codes.casa.products.goldCrestInvestAccount.success', {
  accountName: 'accountType',
  home: 'backToDashboard',
  showsBalance: true,
  takesNoMoney: true,
})

export default GoldCrestInvestAccountSuccessScreen
