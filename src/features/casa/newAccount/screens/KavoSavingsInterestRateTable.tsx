import '../../shared/texts'
import { RatesPage, revisedAndEarlier, TABLE } from '../components/RatesPage'
import '../texts'

const KavoSavingsInterestRateTable = () => (
  <RatesPage texts="kavoSavingsAccount.kavoLandingPage" words={TABLE} tabs={revisedAndEarlier(5)} />
)

export default KavoSavingsInterestRateTable
