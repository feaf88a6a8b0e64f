import '../../shared/texts'
import { RatesPage, revisedAndEarlier, TABLE } from '../components/RatesPage'
import '../texts'

const SolenBounsInterestRateTable = () => (
  <RatesPage texts="solenBounsAccount.screen1" words={TABLE} tabs={revisedAndEarlier(3)} />
)

export default SolenBounsInterestRateTable
