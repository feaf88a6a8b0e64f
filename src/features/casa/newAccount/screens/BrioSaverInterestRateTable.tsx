import '../../shared/texts'
import { oneTable, RatesPage, TABLE } from '../components/RatesPage'
import '../texts'

const BrioSaverInterestRateTable = () => <RatesPage texts="brioSaverAccount.screen1" words={TABLE} tabs={oneTable(5)} />

export default BrioSaverInterestRateTable
