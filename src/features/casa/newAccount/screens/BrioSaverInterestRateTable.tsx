import '../../shared/texts'
import { oneTable, RatesPage } from '../components/RatesPage'
import '../texts'

const BrioSaverInterestRateTable = () => (
  <RatesPage texts="codes.casa.products.brioSaverAccount.screen1.interestTable" tabs={oneTable(5)} />
)

export default BrioSaverInterestRateTable
