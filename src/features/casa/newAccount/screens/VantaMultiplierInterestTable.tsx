import '../../shared/texts'
import { oneTable, RatesPage } from '../components/RatesPage'
import '../texts'

const VantaMultiplierInterestTable = () => (
  <RatesPage texts="codes.casa.products.vantaMultiplierAccount.screen1.interestTable" tabs={oneTable(4)} />
)

export default VantaMultiplierInterestTable
