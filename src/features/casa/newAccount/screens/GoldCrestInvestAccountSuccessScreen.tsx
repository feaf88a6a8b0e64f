import '../../shared/texts'
import { resultOf } from '../resultOf'
import '../texts'

const GoldCrestInvestAccountSuccessScreen = resultOf('goldCrestInvestAccount.success', {
  accountName: 'accountType',
  home: 'backToDashboard',
  showsBalance: true,
  takesNoMoney: true,
})

export default GoldCrestInvestAccountSuccessScreen
