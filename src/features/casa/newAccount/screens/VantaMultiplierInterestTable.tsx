import '../../shared/texts'
import { oneTable, RatesPage, TABLE } from '../components/RatesPage'
import '../texts'

const VantaMultiplierInterestTable = () => (
  <RatesPage texts="vantaMultiplierAccount.screen1" words={TABLE} tabs={oneTable(4)} />
)

export default VantaMultiplierInterestTable
